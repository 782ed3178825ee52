/*
 * Lays out rows with an optional left cell, a text and a right icon, each with its own press
 * callback. A row holds no state: the caller passes `checkStatus`, hears of a press through
 * `itemLeftCallback`, and must pass a new status before the checkbox and the info text change.
 * `BasicList` takes the key off each item and spreads the rest into a memoised row.
 */
import { type Key, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { iconLabel } from '../iconFile';
import { Svg } from '../Svg';
import { Checkbox, type CheckboxStates, type CheckboxStatus } from '../selection/Checkbox';
import { RowCell } from './RowCell';

export const ListItemSizes = { S: 'S', M: 'M' } as const;

/** Only `Icon` (either side) and `Check` (left) are supported; the other types render nothing. */
export const ListItemTypes = {
  Icon: 'Icon',
  Check: 'Check',
  Radio: 'Radio',
  Toggle: 'Toggle',
  Logo: 'Logo',
} as const;

/**
 * `leftIcon` is drawn only with `showItemLeft` and the left type `Icon`. `rightIcon` needs
 * `showItemRight`, the right type `Icon` and a name that isn't empty.
 */
export interface BasicListItemProps {
  text?: string;
  size?: keyof typeof ListItemSizes;
  numberOfLines?: number;
  textCallback?(): void;
  highlight?: boolean;
  showItemLeft?: boolean;
  itemLeftType?: keyof typeof ListItemTypes;
  leftIcon?: string;
  checkState?: keyof typeof CheckboxStates;
  checkStatus?: keyof typeof CheckboxStatus;
  itemLeftCallback?(): void;
  showItemRight?: boolean;
  itemRightType?: keyof typeof ListItemTypes;
  rightIcon?: string;
  itemRightCallback?(): void;
  /** Shown below the row while its checkbox is checked. */
  infoText?: string;
}

/**
 * An empty text drops the label cell, and the left cell then takes its accessible name from the
 * icon instead. If a checkbox and its label have the same callback, the label is marked as
 * repeated. They are compared by identity, so two inline functions that do the same count as
 * different, while two missing callbacks count as the same.
 */
export const BasicListItem = memo(function BasicListItem({
  text = '',
  size = 'M',
  numberOfLines,
  textCallback,
  highlight = false,
  showItemLeft = false,
  itemLeftType,
  leftIcon = '',
  checkState = 'default',
  checkStatus = 'inactive',
  itemLeftCallback,
  showItemRight = false,
  itemRightType,
  rightIcon = '',
  itemRightCallback,
  infoText = '',
}: BasicListItemProps) {
  const { theme } = useTheme();
  const isCheck = itemLeftType === 'Check';
  // `checkStatus` alone decides this; `checkState` is just handed on to the `Checkbox`.
  const isOn = checkStatus === 'active';

  // The highlight comes first so that the cells are painted over it.
  return (
    <View style={styles.item}>
      <View style={styles.row}>
        {highlight && (
          <View
            style={[
              styles.highlight,
              { backgroundColor: Color.Fill.brand['primary-light'][theme] },
            ]}
          />
        )}
        {showItemLeft && (
          <RowCell
            role={isCheck ? 'checkbox' : 'button'}
            aria-checked={isCheck ? isOn : undefined}
            aria-label={text || iconLabel(leftIcon)}
            action={itemLeftCallback}
          >
            {itemLeftType === 'Icon' && <Svg icon={leftIcon} />}
            {isCheck && <Checkbox state={checkState} status={checkStatus} />}
          </RowCell>
        )}
        {text !== '' && (
          <RowCell
            isRepeated={isCheck && textCallback === itemLeftCallback}
            isSelected={highlight}
            action={textCallback}
            style={styles.label}
          >
            <Text defaultStyle={TextStyles.Paragraph.Regular[size]} numberOfLines={numberOfLines}>
              {text}
            </Text>
          </RowCell>
        )}
        {showItemRight && itemRightType === 'Icon' && rightIcon !== '' && (
          <RowCell aria-label={iconLabel(rightIcon)} action={itemRightCallback}>
            <Svg icon={rightIcon} />
          </RowCell>
        )}
      </View>
      {infoText !== '' && isOn && (
        <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="mid" style={styles.info}>
          {infoText}
        </Text>
      )}
    </View>
  );
});

interface Props {
  /** Extra properties on an item are ignored. */
  items?: readonly (BasicListItemProps & { key?: Key })[];
}

/** A column of plain rows: features, declarations, the options of a sheet. */
export const BasicList = memo(function BasicList({ items = [] }: Props) {
  // `key` is taken out before the spread because React warns about a spread key. `??` keeps a key
  // of 0, and a row without a key falls back to its index, which ties it to its position if the
  // items are reordered. Spreading also lets `memo` compare field by field: a new item object with
  // the same values doesn't render its row again.
  return (
    <View style={styles.list}>
      {items.map(({ key, ...item }, index) => (
        <BasicListItem key={key ?? index} {...item} />
      ))}
    </View>
  );
});

/**
 * The highlight reaches 5 points beyond the row on every side, which horizontally fills the row's
 * margin of 5 exactly.
 */
const styles = StyleSheet.create({
  list: { gap: Space.S7, paddingBottom: 20 },
  item: { gap: Space.S6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S6, marginHorizontal: 5 },
  highlight: {
    position: 'absolute',
    top: -5,
    bottom: -5,
    left: -5,
    right: -5,
    borderRadius: Radius.XS,
  },
  label: { flex: 1 },
  info: { marginHorizontal: Space.S12 },
});
