/*
 * Shows the main figures of a share as a grid of labelled cells, two to a row but for the last.
 * The same grid serves the share's own page and a basket: in a basket it leaves out the name and
 * sector, and takes the price from its props instead of from the record. Missing figures travel as
 * `undefined` down to `FundamentalDetailsSection`, the one place that turns them into `MISSING`.
 */
import { StyleSheet, View } from 'react-native';
import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { PriceSpinner } from './PriceSpinner';

export interface ConstituentProps {
  /** True inside a basket, where the price comes from the share's own quote. */
  isConstituent?: boolean;
  /**
   * Read only when `isConstituent` is set; otherwise the price comes from the record.
   */
  currentPrice?: number;
  /**
   * Shows the spinner in place of the price, whatever `isConstituent` says.
   */
  currentPriceLoading?: boolean;
}

interface Props extends ConstituentProps {
  item: UnlistedEquityAsset;
}

/**
 * A value of 0 is a real figure and is shown. Only `undefined` counts as missing.
 */
interface Detail {
  label: string;
  value?: string | number;
  isLoading?: boolean;
}

/** These values may be text with its own grouping and unit, so they are not formatted. */
const withRupeeSign = (value?: string | number) => (value === undefined ? undefined : `₹${value}`);

export function Fundamentals({ item, isConstituent, currentPrice, currentPriceLoading }: Props) {
  const { company, distribution = {} } = item;
  // A price that is missing stays `undefined` through `withRupeeSign`, so its cell shows `MISSING`
  // and not a rupee sign before "undefined".
  const price = isConstituent ? currentPrice : item.price?.price;
  // A face value of 10 reads "₹10" on the share's own page, but "10" in a basket, where it is
  // shown just as the record has it.
  const faceValue = isConstituent ? distribution.faceValue : withRupeeSign(distribution.faceValue);
  return (
    <View style={styles.grid}>
      {!isConstituent && (
        <View>
          <Text role="heading" defaultStyle={TextStyles.Compact.Semibold.M}>
            {company?.displayName ?? MISSING}
          </Text>
          <Text color="mid" defaultStyle={TextStyles.Compact.Regular.XS}>
            {company?.sector ?? MISSING}
          </Text>
        </View>
      )}
      <FundamentalDetailsSection
        details={[
          { label: 'Current Price', value: withRupeeSign(price), isLoading: currentPriceLoading },
          { label: 'Market Cap', value: distribution.marketCap },
        ]}
      />
      <FundamentalDetailsSection
        details={[
          { label: 'Face Value', value: faceValue },
          { label: 'P/E Ratio', value: distribution.priceToEarningsRatio },
        ]}
      />
      <FundamentalDetailsSection
        details={[
          { label: 'P/B Ratio', value: distribution.priceToBookRatio },
          { label: 'Book Value', value: item.bookValue },
        ]}
      />
      <FundamentalDetailsSection
        details={[
          { label: 'ISIN', value: item.displayISIN },
          { label: 'EPS', value: distribution.earningsPerShare },
        ]}
      />
      <FundamentalDetailsSection
        details={[{ label: 'Debt to Equity Ratio', value: item.debtToEquityRatio }]}
      />
    </View>
  );
}

/**
 * The label is also the key of its cell, so it must be unique within a row. Loading wins over the
 * value: a price that is already known gives way to the spinner.
 */
function FundamentalDetailsSection({ details }: { details: Detail[] }) {
  return (
    <View style={styles.row}>
      {details.map(({ label, value = MISSING, isLoading }) => (
        <View key={label} style={styles.cell}>
          <Text color="mid" defaultStyle={TextStyles.Compact.Regular.S}>
            {label}
          </Text>
          {isLoading ? (
            <PriceSpinner />
          ) : (
            <Text defaultStyle={TextStyles.Compact.Bold.S}>{value}</Text>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * Cells share a row equally, which lines up the columns from one row to the next. A row with a
 * single detail gives it the full width.
 */
const styles = StyleSheet.create({
  grid: { gap: Space.S7 },
  row: { flexDirection: 'row', gap: Space.S7 },
  cell: { flex: 1, gap: Space.S2 },
});
