/*
 * Shows today's price beside the change over the chosen period. The two figures load separately:
 * the price depends on the asset and is asked for again when the asset is reloaded, while the
 * change depends on the ISIN and the period. Each change carries the period it was requested for,
 * so the figure and its label can't drift apart while another period is loading or after it
 * failed.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { InfoButton } from '@/components/common/buttons/InfoButton';
import { useQuote } from '@/hooks/useQuote';
import { useRequest } from '@/hooks/useRequest';
import { logAndRethrow } from '@/http/logFailure';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatRupees } from '@/utils/money';
import { describePriceChange } from '../priceChange';
import { today } from '../quotes';
import { PERIOD_LENGTHS, type Period } from './periods';

const DISCLAIMER =
  'The historical prices shown on the Parvel Money platform are indicative. They come from a combination of internal and external sources that reflect demand and supply, which depend on financial performance, IPO-related news and similar factors. They should not be the only basis of an investment decision.';

/**
 * Gives `undefined` when the response holds no price, and the summary then leaves the price out.
 * The second argument of `then` handles a failed request only, not an error thrown while reading
 * the response.
 */
const getCurrentPrice = (isin: string) =>
  UnlistedEquityService.getPrice({ isin, params: { tradeDate: today() } }).then(
    ({ data }) => data.data?.unitPrice,
    logAndRethrow('GET Price (Error):'),
  );

/**
 * Returns the period together with the figures, because the result may still be on screen after
 * another chip has been chosen.
 */
async function getPriceChange(isin: string, period: Period) {
  const numberOfDays = PERIOD_LENGTHS[period].days;
  // The outer `data` is the response body, the inner one the figures inside it.
  const { data } = (await UnlistedEquityService.getPriceDiff({ isin, numberOfDays })).data;
  return { period, difference: data };
}

/** Today's price, requested again whenever the asset has been reloaded. */
function useCurrentPrice(asset: UnlistedEquityAsset) {
  const isin = asset.ISIN ?? '';
  // Without an ISIN there is nothing to ask for, so the request stays off.
  const price = useRequest(getCurrentPrice, [isin], { enabled: isin !== '' });
  // Gives the effect the latest `reload` without making it a dependency. The effect then runs for
  // a new asset only, not after each render.
  const reload = useEffectEvent(price.reload);
  const lastAsset = useRef(asset);
  useEffect(() => {
    // Only a new object with the same ISIN triggers the reload here, since another ISIN already
    // changes the request's arguments. On mount both sides are the same object, so the first
    // request isn't doubled.
    if (asset !== lastAsset.current && asset.ISIN === lastAsset.current.ISIN) reload();
    // Has to follow the comparison, and is also needed after a change of ISIN, or the next reload
    // would be compared with the wrong share.
    lastAsset.current = asset;
  }, [asset]);
  return price.data;
}

interface Props {
  asset: UnlistedEquityAsset;
  period: Period;
}

export function PriceSummary({ asset, period }: Props) {
  const isin = asset.ISIN ?? '';
  const unitPrice = useCurrentPrice(asset);
  // A new ISIN or period asks again without a delay. `lastQuote` may belong to the period before,
  // hence the label taken from `change`.
  const { lastQuote: change } = useQuote(getPriceChange, isin, period, {
    enabled: isin !== '',
    debounceMs: 0,
  });
  // `change` is undefined until the first answer arrives, so the description has to cope with no
  // figures.
  const { text, color } = describePriceChange(change?.difference);

  return (
    <View style={styles.row}>
      {unitPrice !== undefined && (
        <Text defaultStyle={TextStyles.Paragraph.Bold['2XL']}>{formatRupees(unitPrice)}</Text>
      )}
      <View style={styles.change}>
        <Text defaultStyle={TextStyles.Compact.Medium.S} style={{ color }}>
          {text}
        </Text>
        {/* A change that outlasts its period, as after a failed request, keeps its own label. */}
        <Text defaultStyle={TextStyles.Compact.Medium.S} color="dim">
          {change?.period ?? period}
        </Text>
        <InfoButton topic="historical prices" text={DISCLAIMER} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: Space.S5,
    // The chart doesn't jump when the price arrives.
    minHeight: 40,
  },
  change: { flexDirection: 'row', alignItems: 'center', gap: Space.S4 },
});
