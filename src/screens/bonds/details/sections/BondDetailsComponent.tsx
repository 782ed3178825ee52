import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { SectionCard } from '@/components/bonds/SectionCard';
import { MetricsGrid } from '@/components/bonds/sections/MetricsGrid';
import { Picture } from '@/components/common/Picture';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { issuerMetrics } from './metrics';

interface Props {
  bond?: AssetRecord;
}

/** The issuer's profile. */
export function BondDetailsComponent({ bond }: Props) {
  const { productName = '', descLogoUrl, description, lenderIcons = [] } = bond ?? {};
  return (
    <SectionCard title={`About ${productName}`} isTinted>
      {!!descLogoUrl && <Picture uri={descLogoUrl} style={styles.logo} />}
      {!!description && (
        <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="mid" style={styles.centred}>
          {description}
        </Text>
      )}
      <MetricsGrid metrics={issuerMetrics(bond)} elementsPerRow={2} />
      {lenderIcons.length > 0 && (
        <>
          <Text defaultStyle={TextStyles.Compact.Semibold.S} style={styles.centred}>
            Institutional Promoters and Lenders
          </Text>
          <View style={styles.lenders}>
            {lenderIcons.map(({ imageUrl }) => (
              <Picture key={imageUrl} uri={imageUrl} style={styles.lender} />
            ))}
          </View>
        </>
      )}
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  logo: { width: '100%', height: 150 },
  centred: { textAlign: 'center' },
  lenders: { flexDirection: 'row', gap: Space.S5 },
  lender: { flex: 1, height: 44 },
});
