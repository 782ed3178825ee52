/*
 * Draws a strip of tabs, one for each option, with a badge that counts the option's chosen series.
 * It keeps no state: the parent says which option is selected, and a press only reports the option
 * back, so the highlight moves once the parent passes a new `selected`. The counts are asked for
 * anew on each render.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/common/Touchable';
import { TAB_LIST } from '@/components/common/tabs/tabList';
import { legacyColors } from '@/theme/palette';
import { GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  /**
   * Each string is the chip's label, its React key and the value passed to `countOf` and
   * `onSelect`, so the options must be distinct.
   */
  options: readonly string[];
  selected: string;
  /** How many series of the option have units. */
  countOf(option: string): number;
  onSelect(option: string): void;
}

/** More don't fit a narrow screen, and go two to a row. */
const MAX_IN_ROW = 3;

export function PayoutChips({ options, selected, countOf, onSelect }: Props) {
  return (
    <View {...TAB_LIST} style={styles.chips}>
      {options.map((option) => (
        <Chip
          key={option}
          option={option}
          count={countOf(option)}
          isSelected={option === selected}
          isHalfWidth={options.length > MAX_IN_ROW}
          onSelect={onSelect}
        />
      ))}
    </View>
  );
}

interface ChipProps extends Pick<Props, 'onSelect'> {
  option: string;
  count: number;
  isSelected: boolean;
  isHalfWidth: boolean;
}

/**
 * The chip and its badge swap colours. A selected chip is filled and its badge keeps the plain
 * background; otherwise the badge is the filled one, so the count stands out in both states.
 */
function Chip({ option, count, isSelected, isHalfWidth, onSelect }: ChipProps) {
  return (
    <Touchable
      role="tab"
      aria-selected={isSelected}
      aria-label={`${option}, ${count} series chosen`}
      pressedOpacity={0.7}
      onPress={() => onSelect(option)}
      style={[styles.chip, isHalfWidth && styles.half, isSelected && styles.filled]}
    >
      <Text
        defaultStyle={TextStyles.Compact.Medium.XS}
        style={[styles.label, isSelected && styles.onBlue]}
      >
        {option}
      </Text>
      <View style={[styles.badge, !isSelected && styles.filled]}>
        <Text
          defaultStyle={TextStyles.Compact.Semibold['2XS']}
          style={isSelected ? styles.onWhite : styles.onBlue}
        >
          {count}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * With up to three options, a basis of 0 lets the chips share one row equally. With four, `half`
 * starts each at 40%: a third would need 120%, so the row wraps after two. With five, the last is
 * alone in its row, and the 50% limit stops it from growing across the whole width.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: Space.S4 },
  chip: {
    flexGrow: 1,
    flexBasis: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.S3,
    minHeight: 44,
    borderRadius: Radius.M,
    backgroundColor: GlobalColors['slate-gray'][100],
  },
  half: { flexBasis: '40%', maxWidth: '50%' },
  label: { flexShrink: 1, textAlign: 'center' },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    borderRadius: Radius.ROUND,
    backgroundColor: legacyColors.background,
  },
  filled: { backgroundColor: legacyColors.secondary },
  onBlue: { color: legacyColors.buttonText },
  onWhite: { color: legacyColors.secondary },
});
