/*
 * Lists the badges along a vertical track, where each row has a marker and opens the preview of
 * its badge. The line between two markers consists of two halves, the lower one of a row and the
 * upper one of the next. The list computes both colours and passes them in, so a row needs no
 * knowledge of its neighbours.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { MilestoneBadge } from '@/api/userRecords';
import { Icon } from '@/components/common/Icon';
import { PageList } from '@/components/common/lists/PageList';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Picture } from '@/components/common/Picture';
import { Touchable } from '@/components/common/Touchable';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { AnalyticsService } from '@/services/AnalyticsService';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { badgeParams } from './badges';

interface Props {
  badgeData?: readonly MilestoneBadge[];
  loader: boolean;
}

/** All badges in the server's order. The line between two earned ones is orange. */
export function MilestoneTimeline({ badgeData, loader }: Props) {
  if (loader) return <SkeletonLoader width="80%" height={600} borderRadius={Radius.XL} />;
  // After a failed load the parent offers the retry, so nothing is drawn here.
  if (!badgeData) return null;

  return (
    <PageList
      data={badgeData}
      keyExtractor={(_, index) => String(index)}
      estimatedRowHeight={99}
      renderItem={(badge, index) => (
        <Step
          badge={badge}
          before={index > 0 && connectorFrom(badgeData[index - 1])}
          after={index < badgeData.length - 1 && connectorFrom(badge)}
        />
      )}
    />
  );
}

/**
 * The colour depends on the badge above the line alone, and both halves ask for that same badge,
 * so they match. For badges that are earned, unearned and earned, the first line has the brand
 * colour and the second the disabled one.
 */
const connectorFrom = (badge?: MilestoneBadge) =>
  badge?.active ? Color.Stroke.brand.primary.LIGHT : Color.Stroke.disabled.LIGHT;

/**
 * False stands for no line: the first row has none above and the last none below. The connector is
 * still rendered, without a colour, because its height keeps the marker in the middle of the row.
 */
interface StepProps {
  badge: MilestoneBadge;
  /** The colours of the line above and below the marker. */
  before: string | false;
  after: string | false;
}

function Step({ badge, before, after }: StepProps) {
  const navigation = useNavigation();
  // A missing `active` counts as not earned, as it does in the card's search for the next badge.
  const { name, description, active = false, activeIcon, inActiveIcon } = badge;

  function open() {
    const params = badgeParams(badge);
    // Only the event calls the title `badgeName`. The preview screen reads `title`, so it gets the
    // unchanged `params`.
    const { title: badgeName, ...values } = params;
    AnalyticsService.logEvent({
      eventName: ANALYTICS_EVENTS.Milestone_Badge_Click.eventName,
      eventData: { badgeName, ...values },
    });
    navigation.navigate('MilestonePreviewScreen', params);
  }

  return (
    <Touchable onPress={open} style={styles.step}>
      <View style={styles.track}>
        <View style={[styles.connector, before && { backgroundColor: before }]} />
        <View
          role="img"
          aria-label={active ? 'Earned' : 'Not earned yet'}
          style={[styles.marker, active && styles.earned]}
        >
          {active && <Icon name="check" size={14} color={Color.Icon.brand.primary.LIGHT} />}
        </View>
        <View style={[styles.connector, after && { backgroundColor: after }]} />
      </View>
      <Picture uri={active ? activeIcon : inActiveIcon} style={styles.picture} />
      <View style={styles.texts}>
        <Text defaultStyle={TextStyles.Paragraph.Semibold.S}>{name || MISSING}</Text>
        <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="mid" numberOfLines={2}>
          {description}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * The track stretches over the full height of the row, and the two connectors share what the
 * marker leaves. The vertical spacing is therefore a margin of the picture: on the row itself it
 * would leave gaps in the line.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  track: { alignSelf: 'stretch', alignItems: 'center' },
  connector: { flex: 1, width: 4 },
  marker: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderWidth: 1,
    borderColor: Color.Stroke.default.LIGHT,
    borderRadius: Radius.ROUND,
  },
  earned: { borderColor: Color.Stroke.brand.primary.LIGHT },
  picture: { width: 75, height: 75, marginVertical: Space.S6 },
  texts: { flex: 1 },
});
