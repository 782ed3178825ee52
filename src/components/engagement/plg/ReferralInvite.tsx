/*
 * Offers several ways to send the user's referral link and confirms a copy with a fading note. The
 * `CHANNELS` table drives it all: each entry holds a button's looks together with the action and
 * event that `invite` uses for it. A press logs the event, then hands the name, the link and a
 * callback for the note to `ReferralService`.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { ReferralService } from '@/api/ReferralService';
import { Picture } from '@/components/common/Picture';
import { AlertText } from '@/components/common/text/AlertText';
import { ChannelButton } from '@/components/referral/ChannelButton';
import { fetchReferralLink } from '@/components/referral/fetchReferralLink';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { windowHeight } from '@/constants/metrics';
import { useFadingNote } from '@/hooks/useFadingNote';
import { useRequest } from '@/hooks/useRequest';
import { AnalyticsService } from '@/services/AnalyticsService';
import { useAppSelector } from '@/store/store';
import { Color, GlobalColors, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { StarSeparator } from './StarSeparator';

interface Props {
  imageUri?: string;
  /** Sent with the channels' events, as is `productType`. */
  productCode?: string;
  productType?: string;
}

/**
 * `as const` keeps each action a literal type, which `invite` passes on. The action is also the
 * button's key, so it must be unique.
 */
const CHANNELS = [
  {
    icon: 'whatsapp',
    label: 'WhatsApp',
    background: GlobalColors.lime,
    iconColors: { fill: GlobalColors.white },
    action: 'whatsapp',
    event: ANALYTICS_EVENTS.Post_Payment_Refer_WA,
  },
  {
    icon: 'dots-grid',
    label: 'Other app',
    background: GlobalColors.slate,
    iconColors: { stroke: Color.Icon.mid.LIGHT },
    action: 'share',
    event: ANALYTICS_EVENTS.Post_Payment_Refer_OA,
  },
  {
    icon: 'link-01',
    label: 'Copy link',
    background: GlobalColors.orange,
    iconColors: { stroke: Color.Icon.inverse.default.LIGHT },
    action: 'copy',
    event: ANALYTICS_EVENTS.Post_Payment_Refer_Copy,
  },
] as const;

const COPIED_HOLD_MS = 2000;
/** On short phones a full-size image would push the channels out of sight. */
const IMAGE_HEIGHT = windowHeight < 740 ? 112 : 200;

/** Shares the user's referral link. Until it has loaded, invites go out without it. */
export function ReferralInvite({ imageUri = '', productCode = '', productType = '' }: Props) {
  // Without a name in the KYC data, the invite goes out with an empty one.
  const name = useAppSelector(({ userKYC }) => userKYC.tpdData?.name ?? '');
  // The empty default covers both loading and failure, so the buttons work from the first render.
  const { data: refLink = '' } = useRequest(fetchReferralLink);
  const { isShown: isCopied, opacity, show: showAnimatedText } = useFadingNote(COPIED_HOLD_MS);

  // The event is logged first, so it records the press and not a completed share. The note is left
  // to `onCopied`, so a press alone does not claim that anything was copied.
  function invite({ action, event }: (typeof CHANNELS)[number]) {
    AnalyticsService.logEvent({
      eventName: event.eventName,
      eventData: { productCode, productType },
    });
    ReferralService.socialShare({ action, name, refLink, onCopied: showAnimatedText });
  }

  // The note lies outside the layout flow, so it can come and go without moving the buttons.
  return (
    <View style={styles.invite}>
      {imageUri !== '' && <Picture uri={imageUri} priority="high" style={styles.image} />}
      <StarSeparator />
      <Text defaultStyle={TextStyles.Paragraph.Semibold.S} color="mid" style={styles.centredText}>
        Invite friend via
      </Text>
      <View style={styles.channels}>
        {CHANNELS.map((channel) => (
          <ChannelButton key={channel.action} {...channel} onPress={() => invite(channel)} />
        ))}
      </View>
      {isCopied && (
        <Animated.View style={[styles.copied, { opacity }]}>
          <AlertText defaultStyle={TextStyles.Paragraph.Regular['2XS']} color="validation.info">
            Copied to clipboard
          </AlertText>
        </Animated.View>
      )}
    </View>
  );
}

/**
 * `IMAGE_HEIGHT` is settled when the module loads and does not follow later window changes. A
 * window 720 high gives 112, and one of 740 gives 200.
 */
const styles = StyleSheet.create({
  // The padding leaves room for the copy confirmation.
  invite: { gap: Space.S6, paddingBottom: Space.S8 },
  image: { width: '100%', height: IMAGE_HEIGHT },
  centredText: { textAlign: 'center' },
  channels: { flexDirection: 'row', justifyContent: 'space-around' },
  copied: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center' },
});
