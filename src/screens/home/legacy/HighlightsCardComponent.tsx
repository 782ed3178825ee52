/*
 * Shows offer banners from the remote configuration in a carousel that loops and advances by
 * itself. A press goes to `openBanner`, which logs it and then opens a screen or a web page,
 * depending on the banner's segment.
 */
import { StyleSheet } from 'react-native';
import { Carousel } from '@/components/common/media/Carousel';
import type { DotStyle } from '@/components/common/media/CarouselDots';
import { Picture } from '@/components/common/Picture';
import { Touchable } from '@/components/common/Touchable';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { openUrl } from '@/platform/links';
import { NavigationService } from '@/platform/navigation';
import { isWebUrl } from '@/platform/views/webUrl';
import { AnalyticsService } from '@/services/AnalyticsService';
import type { Banner } from '@/store/appData';
import { legacyColors } from '@/theme/palette';

interface Props {
  /** "stocks" selects the banners of unlisted shares. */
  type?: string;
}

const HEIGHT = 80;
const AUTOPLAY_MS = 4000;
const DOTS: DotStyle = {
  color: 'white',
  currentColor: legacyColors.primary,
  size: 5,
  currentWidth: 10,
  bottom: 5,
};

/**
 * Despite its name, a banner's `onPress` is not a function but the name of a route or a web
 * address, hence `target`.
 */
function openBanner({ imageUrl = '', segment, onPress: target }: Banner): void {
  // Logged before the target is checked, so presses on banners that lead nowhere are counted too.
  AnalyticsService.logEvent({
    eventName: ANALYTICS_EVENTS.App_HomeBanner.eventName,
    eventData: { imageUrl },
  });
  if (!target) return;
  // Only the "consultation" segment holds a web address; for the others the target is a route,
  // which receives the segment as a parameter. A consultation target that is not a web address
  // opens nothing, and a failure to open one is ignored.
  if (segment !== 'consultation') NavigationService.navigate(target, { segment });
  else if (isWebUrl(target)) openUrl(target).catch(() => {});
}

export function HighlightsCardComponent({ type }: Props) {
  // May have no value, in which case the carousel below gets an empty list.
  const banners = useRemoteConfig(type === 'stocks' ? 'unlistedStockBanners' : 'homeScreenBanners');
  return (
    <Carousel
      aria-label="Offers"
      items={banners ?? []}
      height={HEIGHT}
      loops
      period={AUTOPLAY_MS}
      dots={DOTS}
      renderItem={(banner, index) => (
        <Touchable
          aria-label={`Offer ${index + 1}`}
          onPress={() => openBanner(banner)}
          style={styles.banner}
        >
          <Picture uri={banner.imageUrl} fit="fill" priority="high" style={styles.picture} />
        </Touchable>
      )}
    />
  );
}

/**
 * The picture takes its height from the same constant as the carousel, so the two have to change
 * together.
 */
const styles = StyleSheet.create({
  banner: { marginHorizontal: 5 },
  picture: { height: HEIGHT, borderRadius: 8 },
});
