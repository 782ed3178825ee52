import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { SectionCard } from '@/components/bonds/SectionCard';
import { MetricsGrid } from '@/components/bonds/sections/MetricsGrid';
import { openDocument } from '@/components/bonds/sections/openDocument';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Picture } from '@/components/common/Picture';
import { legacyColors } from '@/theme/palette';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { isAccelerator } from '../../variant';
import { issueFacts, profileOf } from './issuerProfile';

interface Props {
  assetDetails: AssetRecord;
}

/** Facts about the issue and its issuer. */
export function IssuerDetails({ assetDetails }: Props) {
  const { issuer = '', logoUrl, descLogoUrl } = assetDetails;
  const { metrics, headline, description, presentation } = profileOf(assetDetails);
  const title = isAccelerator(assetDetails)
    ? "About Parvel 1.5x Nifty Accelerator MLD Apr' 26"
    : `About the issuer of the MLD - ${issuer}`;

  return (
    <SectionCard title={title} isTinted>
      {!!logoUrl && !!descLogoUrl && <Picture uri={descLogoUrl} style={styles.logo} />}
      <MetricsGrid metrics={metrics} elementsPerRow={2} />
      <Text defaultStyle={TextStyles.Compact.Semibold.S} style={styles.centred}>
        {headline}
      </Text>
      {!!description && (
        <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="mid" style={styles.centred}>
          {description}
        </Text>
      )}
      <View role="list" style={styles.facts}>
        {issueFacts(assetDetails).map(({ label, value }) => (
          <View key={label} role="listitem" style={styles.fact}>
            <View style={styles.bullet} />
            <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid" style={styles.line}>
              {`${label}: `}
              <Text defaultStyle={TextStyles.Compact.Semibold.XS}>{value}</Text>
            </Text>
          </View>
        ))}
      </View>
      <RegularButton
        size="M"
        label="Issuer Presentation"
        onPress={() => openDocument(presentation)}
      />
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  logo: { width: '100%', height: 80 },
  centred: { textAlign: 'center' },
  facts: {
    gap: Space.S5,
    padding: Space.S6,
    borderRadius: Radius.M,
    backgroundColor: legacyColors.background,
  },
  fact: { flexDirection: 'row', gap: Space.S5 },
  bullet: {
    width: 4,
    height: 4,
    marginTop: 7,
    borderRadius: 2,
    backgroundColor: legacyColors.secondary,
  },
  line: { flex: 1 },
});
