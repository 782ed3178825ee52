/*
 * Draws a purely decorative divider: a faded picture with a thin line on either side. It takes no
 * props and doesn't depend on the theme.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { scaleFactor } from '@/constants/metrics';
import { ASSET_HOST } from '@/settings/company';
import { GlobalColors } from '@/theme/tokens';

/** A star between two lines. */
export function BorderStarComponent() {
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <Picture uri={`${ASSET_HOST}app/images/webp/home/start-icon.webp`} style={styles.star} />
      <View style={styles.line} />
    </View>
  );
}

/**
 * The lines are relative to the parent's width, the star is not: at scale 1 it takes 20 + 2 × 3 =
 * 26. The scale is read once, when the module loads.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 16 * scaleFactor,
  },
  line: {
    width: '15%',
    height: scaleFactor,
    backgroundColor: GlobalColors['slate-gray'][300],
    opacity: 0.5,
  },
  star: {
    width: 20 * scaleFactor,
    height: 20 * scaleFactor,
    marginHorizontal: 3 * scaleFactor,
    opacity: 0.5,
  },
});
