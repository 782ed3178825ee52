/*
 * Draws a card of rows in which an icon, a text and a second icon or button are separate press
 * targets that share one analytics event. `ChunkyListCard` takes the key off each item, spreads
 * the rest into a memoised `ChunkyListCardItem` and decides which rows get a divider. The row
 * hands the event, the disabled flag and the matching callback to `RowCell` or `IconButton`, which
 * handle the press, and keeps no state of its own.
 */
import { type Key, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import type { ButtonSize, ButtonStyle } from '../buttons/buttonColors';
import { IconButton } from '../buttons/IconButton';
import { iconLabel } from '../iconFile';
import type { PressEvent } from '../pressEvent';
import { Svg } from '../Svg';
import { DashLine } from '../text/DashLine';
import { RowCell } from './RowCell';

/** Every type except `IconButton` renders as a plain icon. */
export const ChunkyListItemIconType = {
  Icon: 'Icon',
  Logo: 'Logo',
  Check: 'Check',
  Radio: 'Radio',
  Toggle: 'Toggle',
  IconButton: 'IconButton',
} as const;

/**
 * An empty icon name drops its cell even when `showItemLeft` or `showItemRight` is true. The text
 * has no such switch: it is shown whenever it isn't empty.
 */
export interface ChunkyListCardItemProps extends PressEvent {
  text?: string;
  textCallback?(): void;
  /** Greys out the row and ignores all presses. */
  disabled?: boolean;
  highlight?: boolean;
  showItemLeft?: boolean;
  iconLeft?: string;
  itemLeftCallback?(): void;
  showItemRight?: boolean;
  iconRight?: string;
  itemRightType?: keyof typeof ChunkyListItemIconType;
  /** An icon's size in points, or an icon button's named size. */
  itemRightSize?: number | ButtonSize;
  itemRightStyle?: ButtonStyle;
  itemRightCallback?(): void;
  /**
   * Counts for a row that is used on its own; inside a `ChunkyListCard` the card's choice replaces
   * it.
   */
  showStroke?: boolean;
}

/** Half the gap between cells. */
const BESIDE = { left: Space.S7 / 2, right: Space.S7 / 2 };

/** Logs its event on a press anywhere in the row, even where there is no callback. */
export const ChunkyListCardItem = memo(function ChunkyListCardItem({
  text = '',
  textCallback,
  disabled = false,
  highlight = false,
  showItemLeft = false,
  iconLeft = '',
  itemLeftCallback,
  showItemRight = false,
  iconRight = '',
  itemRightType = 'Icon',
  itemRightSize,
  itemRightStyle = 'secondary',
  itemRightCallback,
  eventName,
  eventData,
  showStroke = true,
}: ChunkyListCardItemProps) {
  const { theme } = useTheme();
  // Goes to every cell and to the icon button, so that disabling the row or naming its event
  // applies wherever it is pressed.
  const pressProps = { disabled, eventName, eventData };
  // Each `RowCell` extends its press area by half the gap on both sides, so neighbouring areas
  // meet in the middle of the gap. The label replaces this `style` with an array of its own, which
  // therefore has to repeat `styles.cell`.
  const cellProps = { ...pressProps, hitSlop: BESIDE, style: styles.cell };
  const iconColour = (disabled ? Color.Icon.disabled : Color.Icon.default)[theme];
  const fill = Color.Fill.brand['primary-light'][theme];

  // An icon counts as repeated if there is a text and both have the same callback, also when both
  // callbacks are missing. `itemRightSize` serves two kinds of item: a plain icon uses a number
  // and an icon button uses a name, and the wrong kind falls back to 16 or `XS`. A size of 24 with
  // `IconButton`, for example, still gives `XS`.
  return (
    <View>
      <View style={[styles.row, highlight && { backgroundColor: fill }]}>
        {showItemLeft && iconLeft !== '' && (
          <RowCell
            {...cellProps}
            isRepeated={text !== '' && itemLeftCallback === textCallback}
            action={itemLeftCallback}
            aria-label={iconLabel(iconLeft)}
          >
            <Svg icon={iconLeft} stroke={iconColour} />
          </RowCell>
        )}
        {text !== '' && (
          <RowCell
            {...cellProps}
            isSelected={highlight}
            action={textCallback}
            style={[styles.cell, styles.label]}
          >
            <Text
              defaultStyle={TextStyles.Paragraph.Medium.M}
              style={disabled && { color: Color.Text.disabled[theme] }}
            >
              {text}
            </Text>
          </RowCell>
        )}
        {showItemRight && iconRight !== '' && itemRightType === 'IconButton' && (
          <IconButton
            {...pressProps}
            isRepeated={text !== '' && itemRightCallback === textCallback}
            icon={iconRight}
            size={typeof itemRightSize === 'string' ? itemRightSize : 'XS'}
            style={itemRightStyle}
            onPress={itemRightCallback}
          />
        )}
        {showItemRight && iconRight !== '' && itemRightType !== 'IconButton' && (
          <RowCell
            {...cellProps}
            isRepeated={text !== '' && itemRightCallback === textCallback}
            action={itemRightCallback}
            aria-label={iconLabel(iconRight)}
          >
            <Svg
              icon={iconRight}
              size={typeof itemRightSize === 'number' ? itemRightSize : 16}
              stroke={iconColour}
            />
          </RowCell>
        )}
      </View>
      {showStroke && <DashLine />}
    </View>
  );
});

interface Props {
  /** Extra properties on an item are ignored. */
  items?: readonly (ChunkyListCardItemProps & { key?: Key })[];
  /**
   * Drawn above the card, outside its border. An empty title leaves out the whole heading.
   */
  title?: string;
  /** In a bottom sheet the card has no border, and the last row has a divider too. */
  mode?: 'bottomsheet' | '';
}

/** A card of tall rows: help menus, and options to choose from. */
export const ChunkyListCard = memo(function ChunkyListCard({
  items = [],
  title = '',
  mode = '',
}: Props) {
  const { theme } = useTheme();
  const isSheet = mode === 'bottomsheet';
  const borderColor = Color.Stroke.default[theme];

  // `showStroke` follows the spread so that it wins over the item's own value. With three rows
  // outside a sheet, indexes 0 and 1 are below 2 and get a divider, and index 2 doesn't.
  // `borderless` must come after `card` in the style array, or the card's width of 1 would win
  // over its 0.
  return (
    <View>
      {title !== '' && (
        <View style={[styles.heading, { borderColor }]}>
          <Text defaultStyle={TextStyles.Title.XS}>{title}</Text>
        </View>
      )}
      <View
        style={[
          styles.card,
          { borderColor, backgroundColor: Color.Fill.default[theme] },
          isSheet && styles.borderless,
        ]}
      >
        {items.map(({ key, ...item }, index) => (
          <ChunkyListCardItem
            key={key ?? index}
            {...item}
            showStroke={isSheet || index < items.length - 1}
          />
        ))}
      </View>
    </View>
  );
});

/**
 * Vertical padding belongs to `cell`: on `row` it would become a strip that takes no press. The
 * hidden overflow cuts highlighted rows to the card's round corners.
 */
const styles = StyleSheet.create({
  heading: {
    paddingTop: Space.S9,
    paddingBottom: Space.S8,
    paddingHorizontal: Space.S7,
    borderBottomWidth: 1,
  },
  card: { overflow: 'hidden', borderWidth: 1, borderRadius: Radius.XL },
  borderless: { borderWidth: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S7,
    paddingHorizontal: Space.S7,
  },
  // The whole height of the row can be pressed.
  cell: { alignSelf: 'stretch', justifyContent: 'center', paddingVertical: Space.S8 },
  label: { flex: 1 },
});
