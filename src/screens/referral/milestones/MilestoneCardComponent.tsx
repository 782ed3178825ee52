/*
 * Draws the card above the list of badges: a skeleton while loading, nothing without data,
 * otherwise the next badge or a note that all are earned. One search for the first unearned badge
 * decides the heading, the picture and the bottom row together. Pressing that row logs the click
 * and goes straight to where the badge is earned, without the preview that the timeline opens.
 */
import { StyleSheet, View } from 'react-native';
import type { MilestoneBadge } from '@/api/userRecords';
import { ArrowCircle } from '@/components/common/ArrowCircle';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Picture } from '@/components/common/Picture';
import { Touchable } from '@/components/common/Touchable';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { AnalyticsService } from '@/services/AnalyticsService';
import { ASSET_HOST } from '@/settings/company';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { badgeParams, badgeTarget, openTarget } from './badges';

interface Props {
  badgeData?: readonly MilestoneBadge[];
  loader: boolean;
}

/**
 * The path is appended directly, so `ASSET_HOST` has to end in a slash.
 */
const PICTURES = `${ASSET_HOST}app/images/webp/home/`;
const PATTERN = `${PICTURES}Pattern_Circles.webp`;
/**
 * The name is already percent-encoded. Encoding it again would turn `%20` into `%2520` and ask for
 * another file.
 */
const ALL_EARNED_PICTURE = `${PICTURES}Image%20%285%29.webp`;
const NEXT_PICTURE = `${PICTURES}Isolation_Mode%20%282%29.webp`;

/** Leads to the first badge of the list that is still to be earned. */
export function MilestoneCardComponent({ badgeData, loader }: Props) {
  if (loader) return <SkeletonLoader width="100%" height={200} borderRadius={Radius.XL} />;
  // Has to come before the search: after a failed load there is no list, and the card must not
  // claim that everything is earned.
  if (!badgeData) return null;
  // A missing `active` counts as not earned. With the flags true, undefined and false, the second
  // badge is the next one, whatever follows it.
  const next = badgeData.find(({ active }) => !active);

  return (
    <View style={styles.card}>
      <Picture uri={PATTERN} fit="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.top}>
        <View style={styles.texts}>
          <Text role="heading" defaultStyle={TextStyles.Title.XS}>
            {next ? 'Go for it' : 'You have done\nit'}
          </Text>
          {next && (
            <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="mid">
              Your next milestone
            </Text>
          )}
        </View>
        <Picture
          uri={next ? NEXT_PICTURE : ALL_EARNED_PICTURE}
          style={next ? styles.nextPicture : styles.allEarnedPicture}
        />
      </View>
      {next ? (
        <NextMilestone badge={next} />
      ) : (
        <Text defaultStyle={TextStyles.Paragraph.Semibold.S}>All milestone achieved</Text>
      )}
    </View>
  );
}

function NextMilestone({ badge }: { badge: MilestoneBadge }) {
  function open() {
    AnalyticsService.logEvent({ eventName: ANALYTICS_EVENTS.Milestone_Topcard_Click.eventName });
    // `badgeParams` turns the record into the form that the preview screen also receives, and
    // `badgeTarget` derives the destination from it, so both places lead to the same screen for a
    // badge.
    openTarget(badgeTarget(badgeParams(badge)));
  }
  return (
    <Touchable onPress={open} style={styles.next}>
      <Text
        defaultStyle={TextStyles.Paragraph.Semibold.S}
        color="brand.primary"
        style={styles.description}
      >
        {badge.description || MISSING}
      </Text>
      <ArrowCircle />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: Space.S6,
    padding: Space.S7,
    borderRadius: Radius.XL,
    overflow: 'hidden',
    backgroundColor: 'rgba(244, 244, 247, 0.8)',
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  texts: { flex: 1 },
  nextPicture: { width: 70, height: 72 },
  allEarnedPicture: { width: 100, height: 100 },
  next: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  description: { width: '80%' },
});
