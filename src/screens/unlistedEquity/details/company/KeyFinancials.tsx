/*
 * Shows one year of a company's profit and loss account or balance sheet, with a button that opens
 * a list of the years. The chosen title selects the statement, and the statement's own year index
 * then selects both the year's name and the column of values. The list is laid over the table, and
 * closes on a choice or on a press beside it.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { Icon } from '@/components/common/Icon';
import { Touchable } from '@/components/common/Touchable';
import { PillTabs } from '@/components/common/tabs/PillTabs';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { TableHeader, TableRows } from './Table';
import { useOutlines } from './useOutlines';

const TITLES = ['Profit & Loss', 'Balance Sheet'] as const;
/**
 * Links each tab to its field in the record. The check for completeness goes through the same
 * fields, so a statement added here is also required there.
 */
const STATEMENTS = {
  'Profit & Loss': 'profitAndLossTable',
  'Balance Sheet': 'companyFinancials',
} as const;

/**
 * Fixed, so the height of the open list can be worked out from the number of years without
 * measuring it.
 */
const YEAR_HEIGHT = 44;

export function KeyFinancials({ item }: { item: UnlistedEquityAsset }) {
  const { theme } = useTheme();
  const [title, setTitle] = useState<(typeof TITLES)[number]>('Profit & Loss');
  // One index for each statement, as their years may differ in number and order. 0 is the first
  // column.
  const [yearIndexes, setYearIndexes] = useState({ profitAndLossTable: 0, companyFinancials: 0 });
  const [isYearListOpen, setIsYearListOpen] = useState(false);
  // Both statements need their years and their data, or nothing is shown at all. Empty lists pass
  // this check.
  const isComplete = Object.values(STATEMENTS).every(
    (key) => item[key]?.fiscalYears && item[key].data,
  );
  if (!isComplete) return null;

  const statement = STATEMENTS[title];
  const { fiscalYears = [], data = [] } = item[statement] ?? {};
  // A year without a name is replaced, not removed. Removing it would shift the years after it
  // away from their columns of values.
  const years = fiscalYears.map((year) => year ?? MISSING);
  // Also the position in each row's `values`. A row too short for it shows an empty cell, while a
  // 0 is kept, since `??` replaces only null and undefined.
  const yearIndex = yearIndexes[statement];
  // Covers an index with no year behind it, as when the list of years is empty.
  const year = years[yearIndex] ?? MISSING;

  function selectYear(index: number) {
    // Replaces only the index of the statement on screen. Choosing the second year of the profit
    // and loss account turns 0 and 0 into 1 and 0, and the balance sheet stays on its first year.
    setYearIndexes({ ...yearIndexes, [statement]: index });
    setIsYearListOpen(false);
  }

  return (
    <View>
      <View style={styles.tabs}>
        <PillTabs aria-label="Statement" titles={TITLES} activeTitle={title} onSelect={setTitle} />
      </View>
      <TableHeader label="(in Rs. Crore)">
        <Touchable
          aria-label={`Fiscal year ${year}`}
          aria-expanded={isYearListOpen}
          onPress={() => setIsYearListOpen(!isYearListOpen)}
          style={styles.yearButton}
        >
          <Text defaultStyle={TextStyles.Compact.Semibold.S}>{year}</Text>
          <Icon
            name={isYearListOpen ? 'chevron-up' : 'chevron-down'}
            size={20}
            color={Color.Icon.mid[theme]}
          />
        </Touchable>
      </TableHeader>
      {/* A short table grows, or the next section would cover the list and take its presses. */}
      <View style={isYearListOpen && { minHeight: years.length * YEAR_HEIGHT }}>
        <TableRows
          rows={data.map(({ title, values }) => ({
            label: title,
            value: values?.[yearIndex] ?? '',
          }))}
        />
        {isYearListOpen && (
          <YearList
            years={years}
            selectedIndex={yearIndex}
            onSelect={selectYear}
            onClose={() => setIsYearListOpen(false)}
          />
        )}
      </View>
    </View>
  );
}

interface YearListProps {
  years: string[];
  selectedIndex: number;
  /**
   * Passes the position and not the name, because two years without a name would look the same.
   */
  onSelect(index: number): void;
  onClose(): void;
}

/**
 * The invisible button comes first, so the list lies above it and receives its own presses. It
 * fills the area of the table, and a press there closes the list without choosing a year.
 */
function YearList({ years, selectedIndex, onSelect, onClose }: YearListProps) {
  const { theme } = useTheme();
  const { box } = useOutlines();
  return (
    <>
      <Pressable
        role="button"
        aria-label="Close the list of years"
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.yearList, box, { backgroundColor: Color.Fill.default[theme] }]}>
        {years.map((year, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a year is identified by its column
          <Touchable key={index} onPress={() => onSelect(index)} style={styles.year}>
            <Text
              color={index === selectedIndex ? 'brand.primary' : 'default'}
              defaultStyle={TextStyles.Compact.Medium.S}
            >
              {year}
            </Text>
          </Touchable>
        ))}
      </View>
    </>
  );
}

/**
 * The list is positioned absolutely and so adds no height to its parent. That is why the table
 * reserves the height while the list is open: three years of 44 need at least 132.
 */
const styles = StyleSheet.create({
  tabs: { marginBottom: Space.S5 },
  yearButton: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: Space.S3 },
  yearList: {
    position: 'absolute',
    top: Space.S3,
    right: 0,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.12)',
  },
  year: { justifyContent: 'center', height: YEAR_HEIGHT, paddingHorizontal: Space.S8 },
});
