/*
 * Displays a download bar driven by the progress in the Redux store. It has no state or timers, so
 * it appears, counts up and vanishes as that value changes.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/store/store';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';

/** Shows the progress of an over-the-air update while it downloads. */
export function CodePushBannerComponent() {
  const progress = useAppSelector(({ codePush }) => codePush.codePushProgress);
  // Written as a negated range so that NaN, from a missing or unreadable value, hides the bar too;
  // `<= 0 || >= 100` would let NaN through. Both 0 and 100 hide it.
  if (!(Number(progress) > 0 && Number(progress) < 100)) return null;
  return (
    <View style={styles.bar}>
      <TextComponent style={styles.text}>App update is in progress</TextComponent>
      <View style={styles.progress}>
        <TextComponent style={styles.text}>{`${progress}% `}</TextComponent>
        <ActivityIndicator size="small" color="white" />
      </View>
    </View>
  );
}

/**
 * `tabular-nums` gives the digits equal width, so the percentage does not jitter as it counts.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 16,
    marginVertical: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: legacyColors.secondary,
  },
  progress: { flexDirection: 'row', alignItems: 'center' },
  text: { color: 'white', fontSize: 12, fontWeight: '600', fontVariant: ['tabular-nums'] },
});
