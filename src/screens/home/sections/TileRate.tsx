import { StyleSheet, View } from 'react-native';
import { DashLine } from '@/components/common/text/DashLine';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  label: string;
  /** In percent. */
  rate: string | number;
  /** False for a return over the whole tenure. */
  isYearly?: boolean;
}

/** The headline figure of an `AssetTile`, under its label and a dotted leader. */
export function TileRate({ label, rate, isYearly = true }: Props) {
  return (
    <>
      <View style={styles.leader}>
        <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid" style={styles.label}>
          {label}
        </Text>
        <DashLine dashWidth={1} dashGap={4} />
      </View>
      <View style={styles.rate}>
        <Text defaultStyle={TextStyles.Title.S}>{rate}</Text>
        <Text defaultStyle={TextStyles.Compact.Medium[isYearly ? '2XS' : 'L']} color="mid">
          {isYearly ? '%\np.a.' : '%'}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // Grows so that the rates of a row line up when a label wraps.
  leader: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S3,
    marginTop: Space.S5,
  },
  label: { flexShrink: 1 },
  rate: { flexDirection: 'row', alignItems: 'center', gap: Space.S3 },
});
