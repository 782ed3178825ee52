import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { figuresOf } from '../../figures';
import { isAccelerator } from '../../variant';
import { BandTitle } from '../Band';

const termsOf = (asset?: AssetRecord) => [
  { label: 'Principal Protection', value: '100% Principal Protected' },
  { label: 'Maturity', value: figuresOf(asset).maturity },
  { label: 'Underlying Asset', value: 'Nifty 50 Index' },
  { label: 'Liquidity', value: 'Anytime' },
  {
    label: 'Payoff',
    value: isAccelerator(asset)
      ? 'Max. Returns: 33%\nMin. Returns: 0%'
      : 'Linked to Nifty 50 Index Returns with Cap (max. returns) of 30%, and Floor (min. returns) of 14% at Maturity',
  },
];

export function WorkedExample({ asset }: { asset?: AssetRecord }) {
  return (
    <View style={styles.example}>
      <BandTitle title={asset?.displayName ? `Example of : \n${asset.displayName}:` : 'Example:'} />
      <View style={styles.grid}>
        {termsOf(asset).map(({ label, value }, index) => (
          <View key={label} style={styles.cell}>
            <Text defaultStyle={TextStyles.Compact.Bold.S} style={styles.text}>
              {`${index + 1}. ${label}`}
            </Text>
            <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid" style={styles.text}>
              {value}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  example: {
    gap: Space.S7,
    marginVertical: Space.S5,
    paddingVertical: Space.S7,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Color.Stroke.mid.LIGHT,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Space.S7 },
  // The odd one out grows to the width of its row.
  cell: { flexGrow: 1, width: '50%', gap: Space.S2 },
  text: { textAlign: 'center' },
});
