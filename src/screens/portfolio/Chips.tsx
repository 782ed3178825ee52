import { useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { logPress } from '@/components/common/pressEvent';
import { TAB_LIST } from '@/components/common/tabs/tabList';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import type { PortfolioType, SetPortfolioType } from './portfolioType';

const CHIPS: readonly { label: string; type: PortfolioType; eventName: string }[] = [
  { label: 'Overall', type: 'overall', eventName: 'Portfolio_All' },
  { label: 'Shares', type: 'unlistedEquities', eventName: 'Portfolio_US' },
  { label: 'FDs', type: 'fd', eventName: 'Portfolio_FD' },
  { label: 'Gold & Silver', type: 'bullion', eventName: 'Portfolio_Bullion' },
  { label: 'Bonds', type: 'kivo', eventName: 'Portfolio_Bond' },
];

interface Props {
  portfolioType: PortfolioType;
  setPortfolioType: SetPortfolioType;
}

/** Selects the products that the portfolio shows. */
export function Chips({ portfolioType, setPortfolioType }: Props) {
  const row = useRef<ScrollView>(null);
  const selected = CHIPS.findIndex(({ type }) => type === portfolioType);

  /** On a narrow phone, the chips at the edges would be cut off. */
  function revealChip(index: number) {
    if (index < 2) row.current?.scrollTo({ x: 0 });
    if (index > 2) row.current?.scrollToEnd();
  }
  const onSelected = useEffectEvent(revealChip);
  useEffect(() => onSelected(selected), [selected]); // the cards select chips, too

  return (
    <ScrollView
      ref={row}
      horizontal
      scrollsToTop={false}
      {...TAB_LIST}
      aria-label="Products"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {CHIPS.map(({ label, type, eventName }, index) => (
        <Chip
          key={type}
          label={label}
          isSelected={type === portfolioType}
          onPress={() => {
            logPress({ eventName });
            revealChip(index);
            setPortfolioType(type);
          }}
        />
      ))}
    </ScrollView>
  );
}

interface ChipProps {
  label: string;
  isSelected: boolean;
  onPress(): void;
}

function Chip({ label, isSelected, onPress }: ChipProps) {
  const { theme } = useTheme();
  const primary = Color.Fill.brand.primary[theme];
  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      hitSlop={Space.S3}
      onPress={onPress}
      style={[
        styles.chip,
        { borderColor: Color.Stroke.default[theme] },
        isSelected && { borderColor: primary, backgroundColor: primary },
      ]}
    >
      <Text
        defaultStyle={TextStyles.Paragraph.Medium.S}
        style={isSelected && { color: Color.Text['on-primary'].default[theme] }}
      >
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: { gap: Space.S5, paddingHorizontal: Space.S7 },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 60,
    minHeight: 36,
    paddingHorizontal: Space.S7,
    borderWidth: 1,
    borderRadius: Radius.ROUND,
  },
});
