import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Radius, Space } from '@/theme/tokens';
import { SkeletonLoader } from '../common/loading/SkeletonLoader';
import { Footer } from '../common/text/Footer';

interface Props {
  isHomePageLoading?: boolean;
  /** For example "stocks". */
  userType?: string;
  /** The home screen tab that the footer is on. */
  activeTab?: string;
  /** "unlistedEquity" on the pages of unlisted shares. */
  mode?: string;
  /** The page, which scrolls to the disclaimer when it is opened. */
  scrollViewRef?: ComponentProps<typeof Footer>['scrollViewRef'];
}

/** The key of the page's disclaimer in remote config. */
function disclaimerKey({ userType, activeTab, mode }: Omit<Props, 'scrollViewRef'>): string {
  if (activeTab === 'home') return userType === 'stocks' ? 'stocks' : 'generic';
  if (mode === 'unlistedEquity') return mode;
  return activeTab === 'bonds' ? 'bonds' : '';
}

/** A footer that spans the whole window, even inside a padded page. */
export function FooterComponent({ isHomePageLoading = false, scrollViewRef, ...page }: Props) {
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.container, { width }]}>
      {isHomePageLoading ? (
        <SkeletonLoader width="100%" height={200} borderRadius={Radius.M} />
      ) : (
        <Footer mode={disclaimerKey(page)} scrollViewRef={scrollViewRef} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignSelf: 'center', marginTop: Space.S11 },
});
