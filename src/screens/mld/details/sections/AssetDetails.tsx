import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { SectionCard } from '@/components/bonds/SectionCard';
import { Highlights } from '@/components/bonds/sections/Highlights';
import { MetricsGrid } from '@/components/bonds/sections/MetricsGrid';
import { openDocument } from '@/components/bonds/sections/openDocument';
import { InfoButton } from '@/components/common/buttons/InfoButton';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { MLD_DOCUMENTS } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { isAccelerator } from '../../variant';
import { mldMetrics } from './metrics';

interface Props {
  assetDetails: AssetRecord;
}

/** The debenture's name and key figures. */
export function AssetDetails({ assetDetails }: Props) {
  const navigation = useNavigation();
  const { product, displayName = MISSING, tagLine, highlights, minReturns } = assetDetails;
  const isBalanced = !isAccelerator(assetDetails);
  const presentation = isBalanced
    ? MLD_DOCUMENTS.balancedPresentation
    : MLD_DOCUMENTS.acceleratorPresentation;

  return (
    <SectionCard>
      <View style={styles.titleRow}>
        <Text role="heading" style={styles.title}>
          {displayName}
        </Text>
        {isBalanced && (
          <InfoButton
            topic="this MLD"
            text={`A Nifty 50 linked - Market Linked Debenture (MLD), with 100% Principal Protection and Minimum Assured Returns of ${minReturns ?? MISSING}% on Maturity`}
          />
        )}
      </View>
      {!!tagLine && <Text style={styles.tagLine}>{tagLine}</Text>}
      <Highlights
        highlights={highlights}
        isAboutLiquidity={(_, index) => isBalanced && index === 0}
      />
      <MetricsGrid metrics={mldMetrics(assetDetails)} elementsPerRow={2} keepsColumns />
      <View style={styles.buttons}>
        <RegularButton
          size="S"
          label="Learn About MLDs"
          buttonStyle={[styles.button, styles.filled]}
          onPress={() => navigation.navigate('MldLandingScreen', { assetCode: product })}
        />
        <RegularButton
          size="S"
          style="secondary"
          label="MLD Presentation"
          buttonStyle={styles.button}
          onPress={() => openDocument(presentation)}
        />
      </View>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Space.S4 },
  title: {
    ...TextStyles.Title.XS,
    flexShrink: 1,
    fontWeight: 'bold',
    textAlign: 'center',
    color: legacyColors.secondary,
  },
  tagLine: { ...TextStyles.Compact.Bold.XS, textAlign: 'center', color: legacyColors.primary },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: Space.S5 },
  // The buttons stack where their labels don't fit side by side.
  button: { flexGrow: 1, flexBasis: 140, height: 44, paddingHorizontal: 0 },
  filled: { backgroundColor: legacyColors.secondary },
});
