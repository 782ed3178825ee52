import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { SectionCard } from '@/components/bonds/SectionCard';
import { InfoButton } from '@/components/common/buttons/InfoButton';
import { Picture } from '@/components/common/Picture';
import { ASSET_HOST } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { isAccelerator } from '../../variant';
import { ACCELERATOR_FEATURES, balancedFeatures, type Feature } from './features';
import { type Illustration, IllustrationLink } from './IllustrationLink';

interface Props {
  assetDetails: AssetRecord;
}

const LEAD_IN =
  "Looking to boost your returns in stock\nMarkets but don't want any loss? Then\nthis MLD is for you";

const BACK_TEST_NOTE =
  '* The figures for the 1.5x Nifty MLD and the Nifty 50 Index come from back-tested data from 01-Jan-10 to 12-Jan-24, assuming daily investment. Back-testing or past performance is no indication of future returns.';

const protection = (path: string): Illustration => ({
  title: 'How the principal is protected',
  path,
  alt: 'Diagram: most of the investment goes into debt that grows back to the full principal by maturity. The rest buys Nifty 50 options, which earn the market-linked return.',
});

/** Five reasons to invest. */
export function WhyAsset({ assetDetails }: Props) {
  const isBalanced = !isAccelerator(assetDetails);
  const title = isBalanced
    ? `Why invest in ${assetDetails.displayName ?? MISSING}`
    : 'Why the 1.5x Nifty MLD?';
  const features = isBalanced ? balancedFeatures(assetDetails) : ACCELERATOR_FEATURES;

  return (
    <SectionCard title={title} isTinted>
      {!isBalanced && (
        <Text defaultStyle={TextStyles.Compact.Regular.S} style={styles.centred}>
          {LEAD_IN}
        </Text>
      )}
      {features.map((feature) => (
        <FeatureCard key={feature.title} {...feature} />
      ))}
      {!isBalanced && (
        <Text defaultStyle={TextStyles.Paragraph.Regular['2XS']} color="mid">
          {BACK_TEST_NOTE}
        </Text>
      )}
      <Text defaultStyle={TextStyles.Compact.Semibold.L} style={styles.question}>
        Want to know how 100% Principal is protected at Maturity?
      </Text>
      <IllustrationLink
        label="Click here"
        illustration={protection(
          isBalanced ? 'images/webp/moblePopUp.webp' : 'images/png/how-Mld-work.png',
        )}
      />
    </SectionCard>
  );
}

function FeatureCard({ icon, title, info, description, illustration }: Feature) {
  return (
    <View style={styles.card}>
      {!!icon && <Picture uri={`${ASSET_HOST}${icon}`} style={styles.icon} />}
      <View style={styles.titleRow}>
        <Text
          defaultStyle={icon ? TextStyles.Compact.Semibold.S : styles.figure}
          style={styles.centred}
        >
          {title}
        </Text>
        {!!info && <InfoButton topic={title} text={info} />}
      </View>
      <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="mid" style={styles.centred}>
        {description}
      </Text>
      {illustration && (
        <IllustrationLink label="Click Here to See How" illustration={illustration} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: Space.S4,
    padding: Space.S7,
    borderRadius: Radius.M,
    backgroundColor: legacyColors.background,
  },
  icon: { alignSelf: 'center', width: 40, height: 40 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Space.S3 },
  figure: { ...TextStyles.Title.XS, fontWeight: '900', color: legacyColors.secondary },
  centred: { flexShrink: 1, textAlign: 'center' },
  question: { marginTop: Space.S4, textAlign: 'center' },
});
