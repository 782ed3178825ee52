/*
 * Explains the limit for a single online application and how to invest more by splitting the
 * amount. It is static: no amount is read or checked here, so a changed limit has to be edited in
 * the heading, the points, the picture and its alternative text.
 */
import { Image, StyleSheet, View } from 'react-native';
import splitPicture from '@/assets/images/ipo/upi-limit.png';
import { Icon } from '@/components/common/Icon';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

/**
 * Also the keys of the rows, so no two may be equal. By these figures, Rs 10 lakhs takes at least
 * two applications of Rs 5 lakhs.
 */
const POINTS = [
  'For investment amounts between Rs 5 - 10 Lakhs you can apply in online mode using multiple applications (i.e. by placing multiple transactions. Refer image below)',
  'Maximum investment amount in online mode is Rs 10 Lakhs per PAN',
];

export function UpiLimitMode() {
  return (
    <>
      <Text role="heading" defaultStyle={TextStyles.Title['3XS']} style={styles.heading}>
        You are allowed a maximum of Rs 5 lakhs in a single application in online mode
      </Text>
      <View style={styles.points}>
        {POINTS.map((point) => (
          <View key={point} style={styles.point}>
            <Icon name="check-circle" size={16} color={legacyColors.secondary} />
            <Text defaultStyle={TextStyles.Compact.Regular.XS} style={styles.text}>
              {point}
            </Text>
          </View>
        ))}
      </View>
      <Image
        source={splitPicture}
        alt="Example: to invest Rs 8 lakhs, place one application for Rs 5 lakhs and another for Rs 3 lakhs, each with its own UPI mandate."
        resizeMode="contain"
        style={styles.picture}
      />
    </>
  );
}

/**
 * `flexShrink` lets a point wrap beside its icon; without it, the long text could run past the
 * edge of the row.
 */
const styles = StyleSheet.create({
  heading: { textAlign: 'center' },
  points: { gap: Space.S6 },
  point: { flexDirection: 'row', gap: Space.S4 },
  text: { flexShrink: 1, color: legacyColors.secondary },
  picture: { width: '100%', height: 225 },
});
