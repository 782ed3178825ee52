import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Radius, Space } from '@/theme/tokens';
import { SkeletonLoader } from '../common/loading/SkeletonLoader';
import { Footer } from '../common/text/Footer';

interface Props {
  isHomePageLoading?: boolean;
  /** Of the user, such as "stocks". */
  userType?: string;
  /** The tab of the home screen that it closes. */
  activeTab?: string;
  /** "unlistedEquity" on the pages of unlisted shares. */
  mode?: string;
}

/** Whose disclaimer of remote configuration a page shows. */
function disclaimerOf({ userType, activeTab, mode }: Props): string {
  if (activeTab === 'home') return userType === 'stocks' ? 'stocks' : 'generic';
  if (mode === 'unlistedEquity') return mode;
  return activeTab === 'bonds' ? 'bonds' : '';
}

/** The foot of a page with margins, out to both edges of the window. */
export function FooterComponent({ isHomePageLoading = false, ...place }: Props) {
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.band, { width }]}>
      {isHomePageLoading ? (
        <SkeletonLoader width="100%" height={200} borderRadius={Radius.M} />
      ) : (
        <Footer mode={disclaimerOf(place)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { alignSelf: 'center', marginTop: Space.S11 },
});
