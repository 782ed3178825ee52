/*
 * Offers a call with an expert in one of two layouts, both of which start the booking through the
 * function returned by useExpertCall. The exported component only chooses: a skeleton while
 * loading, TabCard on the tab, PageCard otherwise. On the tab the booking hangs on a separate
 * button, whereas on a page the outer Touchable takes the press.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { useExpertCall } from '@/hooks/useExpertCall';
import { ASSET_HOST } from '@/settings/company';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Card } from './Card';
import type { FdSectionProps } from './design';
import { PrimaryButton } from './PrimaryButton';
import { SectionSkeleton } from './SectionSkeleton';

const TEAM_PICTURE = `${ASSET_HOST}app/images/fd/experts.webp`;

/** Invites the user to book a call. On a page, the whole card is the button. */
export function ExpertConsultationCard({ design, fdLoader }: FdSectionProps) {
  // No hook is called in this component; useExpertCall and useTheme belong to the two cards below.
  // That is why the return for the loading state can stand anywhere here without upsetting the
  // order of hooks.
  const isTab = design === 'tab';
  if (fdLoader) {
    return <SectionSkeleton design={design} height={150} />;
  }
  return isTab ? <TabCard /> : <PageCard />;
}

/**
 * Only the button reacts to a press here; the heading and the picture are plain content. The \n in
 * the heading fixes its two lines, and styles.title keeps the picture from squeezing them.
 */
function TabCard() {
  const bookCall = useExpertCall();
  return (
    <Card style={styles.tabCard}>
      <View style={styles.head}>
        <Text role="heading" defaultStyle={TextStyles.Title['2XS']} style={styles.title}>
          {'Free Consultation\nwith FD Experts'}
        </Text>
        <Picture uri={TEAM_PICTURE} style={styles.tabTeam} />
      </View>
      <PrimaryButton label="Schedule now" icon="phone-call-01" onPress={bookCall} />
    </Card>
  );
}

/**
 * The chip looks like a button but has no press handler of its own, because a press on it is
 * handled by the Touchable around the card. The nested Text colours one word while keeping the
 * sentence in a single flow, so it wraps as one paragraph.
 */
function PageCard() {
  const { theme } = useTheme();
  const bookCall = useExpertCall();
  return (
    <Touchable
      pressedOpacity={0.6}
      onPress={bookCall}
      style={[styles.pageCard, { borderColor: Color.Stroke.default[theme] }]}
    >
      <View style={styles.invitation}>
        <Text defaultStyle={TextStyles.Title['2XS']}>
          Need help with your{' '}
          <Text color="brand.primary" defaultStyle={TextStyles.Title['2XS']}>
            investment?
          </Text>
        </Text>
        <View style={[styles.chip, { borderColor: Color.Stroke.mid[theme] }]}>
          <Svg icon="calendar" size={16} />
          <Text defaultStyle={TextStyles.Compact.Medium.XS}>Talk to our experts</Text>
        </View>
      </View>
      <Picture uri={TEAM_PICTURE} style={styles.pageTeam} />
    </Touchable>
  );
}

/**
 * When a row gets too tight, the picture gives way and the text does not: title and invitation
 * have flexShrink 0, the pictures 1. The aspect ratio then keeps the picture in proportion:
 * tabTeam is 110 by 66 at full width and 55 by 33 at half of it. ROUND turns the chip into a pill.
 */
const styles = StyleSheet.create({
  tabCard: { gap: Space.S7, marginHorizontal: Space.S7 },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: Space.S7 },
  title: { flexShrink: 0 },
  tabTeam: { flexShrink: 1, width: 110, aspectRatio: 110 / 66 },
  pageCard: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S7,
    minHeight: 170,
    padding: Space.S7,
    borderWidth: 1,
    borderRadius: Radius.M,
  },
  invitation: { flexGrow: 1, flexShrink: 0, flexBasis: 150, gap: Space.S7 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Space.S4,
    padding: Space.S5,
    borderWidth: 1,
    borderRadius: Radius.ROUND,
  },
  pageTeam: { flexShrink: 1, width: 150, aspectRatio: 3 / 2 },
});
