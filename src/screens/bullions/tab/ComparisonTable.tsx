import { StyleSheet, View } from 'react-native';
import { Svg } from '@/components/common/Svg';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { ActionFooter } from './ActionFooter';

interface Comparison {
  feature: string;
  digital: string | boolean;
  physical: string | boolean;
}

const comparisonsFor = (productName: string): Comparison[] => [
  { feature: 'Minimum purchase', digital: '₹10', physical: 'Higher' },
  { feature: 'Buy or sell 24x7', digital: true, physical: false },
  { feature: 'No making charges', digital: true, physical: false },
  { feature: '24K, 999.9+ purity, verified partners', digital: true, physical: 'Varies' },
  { feature: `Redeem as physical ${productName.toLowerCase()}`, digital: true, physical: true },
];

export function ComparisonTable({ productName }: { productName: string }) {
  const { theme } = useTheme();
  const borderColor = Color.Stroke.default[theme];
  return (
    <View style={styles.section}>
      <Text role="heading" defaultStyle={TextStyles.Title.XS} style={styles.centred}>
        {`Digital vs Physical ${productName}`}
      </Text>
      <View style={[styles.box, { borderColor }]}>
        <View role="table">
          <View role="row" style={[styles.row, styles.header, { borderColor }]}>
            {['FEATURE', 'DIGITAL', 'PHYSICAL'].map((title, index) => (
              <View key={title} role="columnheader" style={index ? styles.cell : styles.feature}>
                <Text defaultStyle={TextStyles.Eyebrow.XS} color="dim">
                  {title}
                </Text>
              </View>
            ))}
          </View>
          {comparisonsFor(productName).map(({ feature, digital, physical }) => (
            <View key={feature} role="row" style={styles.row}>
              <View role="rowheader" style={styles.feature}>
                <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid">
                  {feature}
                </Text>
              </View>
              <Cell value={digital} />
              <Cell value={physical} />
            </View>
          ))}
        </View>
        <View style={[styles.actions, { borderColor }]}>
          <ActionFooter />
        </View>
      </View>
    </View>
  );
}

function Cell({ value }: { value: string | boolean }) {
  const { theme } = useTheme();
  const { success, error } = Color.Icon.validation;
  return (
    <View role="cell" style={styles.cell}>
      {typeof value === 'string' ? (
        <Text defaultStyle={TextStyles.Compact.Medium.S} style={styles.centred}>
          {value}
        </Text>
      ) : (
        <View accessible role="img" aria-label={value ? 'Yes' : 'No'}>
          <Svg
            icon={value ? 'check' : 'close'}
            size={16}
            stroke={(value ? success : error)[theme]}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Space.S7 },
  centred: { textAlign: 'center' },
  box: { borderWidth: 1, borderRadius: Radius.XL },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S3, padding: Space.S6 },
  header: { borderBottomWidth: 1 },
  feature: { flex: 7 },
  cell: { flex: 2.5, alignItems: 'center' },
  actions: { padding: Space.S7, borderTopWidth: 1 },
});
