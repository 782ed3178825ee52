import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { IpoSeries } from '@/api/bondRecords';
import { ActivityIndicatorComponent } from '@/components/common/loading/ActivityIndicatorComponent';
import { Touchable } from '@/components/common/Touchable';
import { GenericIpoModal } from '@/components/ipo/GenericIpoModal';
import { showToast } from '@/platform/toast';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { logIpoEvent } from '../../logIpoEvent';
import { totalOf, withUnits } from '../../series';
import { TotalBidAmount } from '../BidAmount';
import { BidButton } from '../BidButton';
import { ButtonHint } from '../ButtonHint';
import { amountBand, MINIMUM_BID } from './amountBand';
import { PayoutChips } from './PayoutChips';
import { SeriesTable } from './SeriesTable';
import { TotalsSheet } from './TotalsSheet';

interface Props {
  series: readonly IpoSeries[];
  assetCode: string;
  FILTER_UNIT: 'couponType';
  allFilterValues: readonly string[];
  initialFilterValue: string;
  assetDetailsLoading: boolean;
  reset(): void;
  onNext(entries: readonly IpoSeries[]): void;
}

/** The first step of a bid: the units of each series, within the limits of an application. */
export function IpoSeriesComponent({
  series,
  assetCode,
  FILTER_UNIT,
  allFilterValues,
  initialFilterValue,
  assetDetailsLoading,
  reset,
  onNext,
}: Props) {
  const [entries, setEntries] = useState(series);
  const [payoutOption, setPayoutOption] = useState(initialFilterValue);
  const [sheet, setSheet] = useState<'UPI_LIMIT' | 'AMOUNT_LIMIT' | 'totals'>();
  const selectedSeries = withUnits(entries);
  const selectedCount = selectedSeries.length;
  const total = totalOf(entries);

  const entriesOf = (option: string) => entries.filter((entry) => entry[FILTER_UNIT] === option);
  const closeSheet = () => setSheet(undefined);

  function selectOption(option: string) {
    setPayoutOption(option);
    logIpoEvent(assetCode, 'ipo_series_option', option);
  }

  function changeUnits(ISIN: string, update: (units: number) => number) {
    setEntries((last) =>
      last.map((entry) =>
        entry.ISIN === ISIN ? { ...entry, unit: update(entry.unit ?? 0) } : entry,
      ),
    );
  }

  function checkLimits() {
    const band = amountBand(total);
    if (band === 'BELOW_MINIMUM') showToast('error', `Minimum bid amount is ${MINIMUM_BID}`);
    else if (band === 'ONLINE') onNext(entries);
    else setSheet(band);
  }

  function proceedOffline() {
    onNext(entries);
    logIpoEvent(assetCode, 'bid_offline');
  }

  if (assetDetailsLoading) return <ActivityIndicatorComponent size="small" />;
  return (
    <>
      <Text role="heading" defaultStyle={TextStyles.Compact.Semibold.M} style={styles.heading}>
        Choose Interest Payout Options
      </Text>
      <PayoutChips
        options={allFilterValues}
        selected={payoutOption}
        countOf={(option) => withUnits(entriesOf(option)).length}
        onSelect={selectOption}
      />
      <SeriesTable entries={entriesOf(payoutOption)} onChangeUnits={changeUnits} />
      <TotalBidAmount amount={total} />
      {selectedCount > 0 && <TotalsLink count={selectedCount} onPress={() => setSheet('totals')} />}
      <BidButton label="Next" disabled={selectedCount === 0} onPress={checkLimits} />
      {selectedCount === 0 && <ButtonHint text="Add units to at least one series to continue." />}

      <TotalsSheet
        isOpen={sheet === 'totals'}
        selectedSeries={selectedSeries}
        onClose={closeSheet}
      />
      <GenericIpoModal
        modalType="UPI_LIMIT"
        showModal={sheet === 'UPI_LIMIT'}
        closeModal={closeSheet}
      />
      <GenericIpoModal
        modalType="AMOUNT_LIMIT"
        showModal={sheet === 'AMOUNT_LIMIT'}
        closeModal={closeSheet}
        reset={reset}
        action={proceedOffline}
      />
    </>
  );
}

function TotalsLink({ count, onPress }: { count: number; onPress(): void }) {
  return (
    <Touchable onPress={onPress} style={styles.link}>
      <Text defaultStyle={TextStyles.Compact.Medium.S} style={styles.linkText}>
        {`Total Selected Bids: ${count}`}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: Space.S3 },
  // The padding enlarges the touch area into the gaps around it.
  link: {
    alignSelf: 'flex-start',
    paddingVertical: Space.S6,
    marginTop: -Space.S6,
    marginBottom: -Space.S3,
  },
  linkText: { color: legacyColors.secondary, textDecorationLine: 'underline' },
});
