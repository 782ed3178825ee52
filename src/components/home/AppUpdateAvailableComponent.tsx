/*
 * Renders a pressable banner that takes the user to the app's store page. It decides nothing about
 * versions itself: `versionDetails` says whether an update is needed and where the store is, and
 * without that nothing is drawn.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { scaleFactor } from '@/constants/metrics';
import { openUrl } from '@/platform/links';
import { platformName } from '@/platform/platformName';
import { closeApp, type StoreVersion } from '@/platform/storeVersion';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';

/**
 * Chosen once when the module loads, as the platform cannot change at run time. Platforms other
 * than Android get the Apple logo.
 */
const STORE_LOGO =
  platformName === 'android' ? 'ion:logo-google-playstore' : 'ion:logo-apple-appstore';

/** A banner linking to the app store when a newer version is available. */
export function AppUpdateAvailableComponent({ versionDetails }: { versionDetails?: StoreVersion }) {
  // Covers both details that have not arrived and an app that is up to date. Past this line
  // `versionDetails` is known to be defined.
  if (!versionDetails?.isNeeded) return null;
  const goToStore = () => {
    closeApp();
    // The empty `catch` keeps a link that fails to open from becoming an unhandled rejection; the
    // user sees no message from here.
    openUrl(versionDetails.storeUrl).catch(() => {});
  };
  return (
    <Pressable role="button" onPress={goToStore} style={styles.banner}>
      <Icon name={STORE_LOGO} size={28 * scaleFactor} color={legacyColors.secondary} />
      <View style={styles.texts}>
        <TextComponent style={styles.title}>App update available</TextComponent>
        <TextComponent style={styles.hint}>Click here to get the latest version</TextComponent>
      </View>
      <Icon name="ion:arrow-forward-sharp" size={20 * scaleFactor} color={legacyColors.secondary} />
    </Pressable>
  );
}

/**
 * Sizes are multiplied by `scaleFactor` so the banner keeps its proportions. `flex: 1` on `texts`
 * takes up the free width, which pushes the arrow to the far edge.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12 * scaleFactor,
    margin: 16 * scaleFactor,
    padding: 12 * scaleFactor,
    borderRadius: 8 * scaleFactor,
    backgroundColor: legacyColors.secondaryLight,
  },
  texts: { flex: 1, gap: 2 * scaleFactor },
  title: { fontSize: 14 * scaleFactor, fontWeight: '600' },
  hint: { fontSize: 12 * scaleFactor, fontWeight: '600', color: legacyColors.secondary },
});
