import { StyleSheet } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { SectionCard } from '@/components/bonds/SectionCard';
import { Highlights } from '@/components/bonds/sections/Highlights';
import { MetricsGrid } from '@/components/bonds/sections/MetricsGrid';
import { openDocument } from '@/components/bonds/sections/openDocument';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { BlinkingTextComponent } from '@/components/common/text/BlinkingTextComponent';
import { legacyColors } from '@/theme/palette';
import { Text, TextStyles } from '@/theme/typography';
import { bondMetrics } from './metrics';

interface Props {
  assetDetails?: AssetRecord;
}

/** The bond's name and key figures. */
export function AssetDetailsComponent({ assetDetails }: Props) {
  const { displayName, tagLine, highlights, companyPresentationLink } = assetDetails ?? {};
  return (
    <SectionCard>
      {!!displayName && (
        <Text role="heading" style={styles.title}>
          {displayName}
        </Text>
      )}
      {!!tagLine && (
        <BlinkingTextComponent inputText={tagLine} duration={1200} inputStyle={styles.tagLine} />
      )}
      <Highlights highlights={highlights} />
      <MetricsGrid metrics={bondMetrics(assetDetails)} elementsPerRow={2} />
      {!!companyPresentationLink && (
        <RegularButton
          size="M"
          label="View Presentation"
          buttonStyle={styles.button}
          onPress={() => openDocument(companyPresentationLink)}
        />
      )}
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  title: {
    ...TextStyles.Title.XS,
    fontWeight: 'bold',
    textAlign: 'center',
    color: legacyColors.secondary,
  },
  tagLine: { ...TextStyles.Compact.Bold.XS, textAlign: 'center', color: legacyColors.primary },
  button: { backgroundColor: legacyColors.secondary },
});
