/*
 * Shows the track record as a row of equal columns, each with an icon, a figure and a caption. The
 * entries are fixed data in this module, so the section takes no props and looks the same for each
 * debenture.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { ASSET_HOST } from '@/settings/company';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Band } from '../Band';

/**
 * The icon path is also the React key, so no two entries may share one. The line breaks in the
 * captions are deliberate parts of the text and are rendered as such.
 */
const TRACK_RECORD = [
  { icon: 'app/images/mld/aum.png', figure: '₹1,250+ Cr', caption: 'Assets Under Management' },
  {
    icon: 'app/images/mld/avg-returns.png',
    figure: '10 - 12% XIRR',
    caption: 'Average\nReturns (p.a.) Earned ',
  },
  { icon: 'app/images/mld/zero-defaults.png', figure: '0', caption: 'Defaults\ntill date' },
  { icon: 'app/images/mld/on-time-payment.png', figure: '100%', caption: 'On Time Payments' },
];

export function JoinCommunity() {
  return (
    <Band title={'Join our community of\n150,000+ users'}>
      <View style={styles.row}>
        {TRACK_RECORD.map(({ icon, figure, caption }) => (
          <View key={icon} style={styles.column}>
            <Picture uri={`${ASSET_HOST}${icon}`} style={styles.icon} />
            <Text defaultStyle={TextStyles.Compact.Bold.XS} style={styles.text}>
              {figure}
            </Text>
            <Text defaultStyle={TextStyles.Compact.Regular['2XS']} color="mid" style={styles.text}>
              {caption}
            </Text>
          </View>
        ))}
      </View>
    </Band>
  );
}

/**
 * Each column takes an equal share of the width, so another entry narrows them all.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center', gap: Space.S3 },
  icon: { width: 40, height: 40, marginBottom: Space.S3 },
  text: { textAlign: 'center' },
});
