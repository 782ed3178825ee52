/*
 * Renders one debenture on offer as a card: how much is sold, its name, features, maturity date
 * and key figures, a link to the estimate and a button to its details. Two helpers turn the record
 * into data for the feature list and the metrics grid, and the formatted terms come from
 * figuresOf. Everything is drawn from the asset passed in, so several cards can stand side by
 * side, whichever debenture the page was opened for.
 */
import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { SectionCard } from '@/components/bonds/SectionCard';
import { type Metric, MetricsGrid } from '@/components/bonds/sections/MetricsGrid';
import { SoldBar } from '@/components/bonds/sections/SoldBar';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Picture } from '@/components/common/Picture';
import { legacyColors } from '@/theme/palette';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { EstimateLink } from '../../EstimateLink';
import { FACE_VALUE_NOTE, figuresOf } from '../../figures';
import { isAccelerator } from '../../variant';
import { type Feature, FeatureList } from '../FeatureList';
import { useOpenMld } from '../useOpenMld';

/**
 * Picks the bullets by variant. The multiplier is read from the record, while the percentages are
 * fixed text, unlike those in metricsOf.
 */
function featuresOf(asset: AssetRecord): Feature[] {
  const participation = `${asset.multiplier ?? ''}x Nifty Returns`;
  // The accelerator's bullets carry no info texts, so no icons follow them.
  if (isAccelerator(asset)) {
    return [
      { text: '100% Principal Protection at maturity' },
      { text: participation },
      { text: 'Max. Returns - 33%' },
    ];
  }
  // The texts serve as keys and icon topics in FeatureList, so they must differ from each other.
  return [
    {
      text: 'Min. Assured 14% Returns at Maturity',
      info: `You will get a minimum return of 14% on your investment at Maturity even in case of a heavy loss in the Nifty 50 Index. ${FACE_VALUE_NOTE}`,
    },
    {
      text: '100% Principal Protection',
      info: 'Your entire principal is protected (100% of invested amount) even in case of a heavy loss in the Nifty 50 Index and is repaid on Maturity.',
    },
    {
      text: participation,
      info: 'The returns on the Underlying Asset (in this case Nifty 50 Index) will be multiplied by 1x to arrive at the returns of the MLD.',
    },
    { text: 'Anytime Liquidity', explainsLiquidity: true },
  ];
}

/**
 * Builds the four figures of the grid, which the card lays out two to a row.
 */
function metricsOf(asset: AssetRecord): Metric[] {
  // The formatted strings already end in a percent sign, so they fit both the value and the
  // sentence: a maxReturns of 30 gives "30%" and "cannot exceed 30%".
  const { minAmount, maxReturns, minReturns } = figuresOf(asset);
  return [
    { label: 'Min. Investment Amount', value: minAmount },
    { label: 'Credit Rating', value: asset.rating || MISSING },
    {
      label: 'Max. Returns',
      value: maxReturns,
      info: `The returns on the MLD cannot exceed ${maxReturns} irrespective of Nifty 50 index returns.`,
    },
    {
      label: 'Min. Returns',
      value: minReturns,
      info: `The returns on the MLD cannot be below ${minReturns} irrespective of Nifty 50 index Returns.`,
    },
  ];
}

export function OfferingCard({ asset }: { asset: AssetRecord }) {
  const openMld = useOpenMld();
  // These defaults replace undefined but not null or an empty string. The rating above uses ||
  // instead, which replaces those as well.
  const { product, soldOutTxt, logoUrl, displayName = MISSING, issuer = MISSING } = asset;
  // The button passes the card's own product code, so it opens this debenture and not the one in
  // the page's route.
  return (
    <SectionCard style={styles.card}>
      <SoldBar percentage={soldOutTxt} verb="Sold Out" />
      <View style={styles.body}>
        <View style={styles.nameRow}>
          <Picture uri={logoUrl} style={styles.logo} />
          <Text role="heading" defaultStyle={TextStyles.Compact.Bold.M} style={styles.name}>
            {displayName}
          </Text>
        </View>
        <View style={styles.features}>
          <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid">
            {`Issuer: ${issuer}`}
          </Text>
          <FeatureList marker="bullet" features={featuresOf(asset)} />
        </View>
        <Text defaultStyle={TextStyles.Compact.Semibold.S} style={styles.maturity}>
          {`Maturity Date: ${figuresOf(asset).maturity}`}
        </Text>
        <MetricsGrid metrics={metricsOf(asset)} elementsPerRow={2} />
        <EstimateLink asset={asset} />
        <RegularButton
          size="M"
          label="View Details"
          buttonStyle={styles.button}
          onPress={() => openMld(product)}
        />
      </View>
    </SectionCard>
  );
}

/**
 * The card drops its own padding so that the sold bar can reach the edges; the body below restores
 * it for the rest.
 */
const styles = StyleSheet.create({
  card: { gap: 0, padding: 0 },
  body: { gap: Space.S6, padding: Space.S7 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  logo: { width: 35, height: 35 },
  name: { flex: 1 },
  features: {
    gap: Space.S6,
    paddingVertical: Space.S6,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Color.Stroke.default.LIGHT,
  },
  maturity: { color: legacyColors.secondary, textAlign: 'center' },
  button: { marginTop: Space.S3 },
});
