/*
 * Loads the badges and passes the same request state to the card and the timeline, so both change
 * from skeleton to content together. A failure is reported by an alert with the reason and by a
 * view that offers a retry. Card and timeline draw nothing without data, so after a failed first
 * load just the heading and the retry remain.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageScroll } from '@/components/common/lists/PageScroll';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Screen } from '@/components/common/Screen';
import { FailedView } from '@/components/common/StateViews';
import { useRequest } from '@/hooks/useRequest';
import { showAlert } from '@/platform/alert';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { fetchBadges, loadFailure } from './badges';
import { MilestoneCardComponent } from './MilestoneCardComponent';
import { MilestoneTimeline } from './MilestoneTimeline';

/** The badges that the user has earned or can still earn. */
export function MilestoneScreen() {
  const { data, error, isLoading, reload } = useRequest(fetchBadges);
  // An alert raised while rendering would come back with every render. Here it appears once per
  // error, and again if a retry fails with a new one.
  useEffect(() => {
    if (error) showAlert(loadFailure(error));
  }, [error]);

  return (
    <Screen hasHeader scrolls={false} style={styles.page}>
      <MilestoneCardComponent badgeData={data} loader={isLoading} />
      <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {isLoading ? (
          <SkeletonLoader width="100%" height={100} borderRadius={Radius.XL} />
        ) : (
          <View>
            <Text role="heading" defaultStyle={TextStyles.Title['2XS']}>
              Badges Earned
            </Text>
            <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="mid">
              Break down your investment journey
            </Text>
          </View>
        )}
        {error && !isLoading && <FailedView onRetry={reload} />}
        <MilestoneTimeline badgeData={data} loader={isLoading} />
      </PageScroll>
    </Screen>
  );
}

/**
 * The bottom padding belongs to the scrolled content and not to the page, so the list runs down to
 * the page's lower edge.
 */
const styles = StyleSheet.create({
  page: { gap: Space.S7, paddingHorizontal: Space.S7, paddingTop: Space.S7 },
  content: { flexGrow: 1, gap: Space.S7, paddingBottom: Space.S9 },
});
