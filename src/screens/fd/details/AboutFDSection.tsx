import { StyleSheet, View } from 'react-native';
import type { FdProduct } from '@/api/FdService';
import { Picture } from '@/components/common/Picture';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { SectionTitle } from './SectionTitle';

/** What speaks for the offer. */
export function AboutFDSection({ offer }: { offer: Partial<FdProduct> }) {
  const { theme } = useTheme();
  const { displayName, whyInvest = [] } = offer;
  return (
    <View style={styles.section}>
      <SectionTitle title={`About ${displayName || 'FD'}`} />
      {whyInvest.map(({ imageUrl, header, subHeader }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the reasons keep their order
        <View key={index} style={[styles.reason, { borderColor: Color.Stroke.default[theme] }]}>
          <Picture uri={imageUrl} style={styles.image} />
          <View style={styles.texts}>
            <Text defaultStyle={TextStyles.Compact.Semibold.S}>{header}</Text>
            <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
              {subHeader}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Space.S6 },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S6,
    padding: Space.S6,
    borderWidth: 1,
    borderRadius: Radius.L,
  },
  image: { width: 48, height: 48 },
  texts: { flex: 1, gap: Space.S2 },
});
