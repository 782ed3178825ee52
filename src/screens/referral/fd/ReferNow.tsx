/*
 * Lets the user invite a friend by e-mail, share the referral link or open the dashboard.
 * `useInvite` holds the typed address and its error state and sends the invitation; the callbacks
 * given to it reload the referrals and turn the answer into a toast. Sharing takes a separate path
 * that logs an event and then passes the link to `FdService`. The share block appears only when
 * there is a link.
 */
import { StyleSheet, View } from 'react-native';
import { FdService } from '@/api/FdService';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Card } from '@/components/common/Card';
import { LinkText } from '@/components/common/text/LinkText';
import { isEnlarged } from '@/constants/metrics';
import { EMAIL_REGEX } from '@/constants/patterns';
import { showToast } from '@/platform/toast';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { EmailField } from '../programme/EmailField';
import { logReferralEvent } from '../programme/logReferralEvent';
import { DEPOSIT_PROGRAMME } from '../programme/programmes';
import { ShareLink } from '../programme/ShareLink';
import { INVITE_FAILED, useInvite } from '../programme/useInvite';
import type { Referrals } from '../programme/useReferrals';

interface Props {
  referrals: Referrals;
  showDashboard(): void;
}

/** Invites a friend by e-mail or with the user's link. */
export function ReferNow({ referrals, showDashboard }: Props) {
  const { refCode, link, reload } = referrals;
  const { email, setEmail, isInvalid, setIsInvalid, invite } = useInvite(DEPOSIT_PROGRAMME, {
    refCode,
    onInvited: reload,
    // There are three outcomes: an accepted invitation gives a success toast, a refusal gives an
    // error toast, and a missing answer gives no toast here. A refusal with an empty message shows
    // `INVITE_FAILED`, which is why `||` is used and not `??`.
    onAnswer(answer, friendEmail) {
      if (answer?.isInvited) showToast('success', `Invite sent to ${friendEmail}`);
      else if (answer) showToast('error', answer.message || INVITE_FAILED);
    },
  });

  function changeEmail(typed: string) {
    setEmail(typed);
    // Typing can only clear the error, never raise it. A half-typed address is therefore not
    // marked while the user is still writing, and an error already shown stays until the whole
    // address matches.
    if (EMAIL_REGEX.test(typed)) setIsInvalid(false);
  }

  function share() {
    // Logged before the link is handed over, so the event does not depend on how the sharing ends.
    logReferralEvent(DEPOSIT_PROGRAMME.shareEvent, { refCode, inviteLink: link });
    FdService.getInviteLink(link);
  }

  return (
    <Card>
      <View style={styles.intro}>
        <Text role="heading" defaultStyle={TextStyles.Title.XS}>
          Refer Now
        </Text>
        <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="mid">
          Share your unique referral link with friends & start earning
        </Text>
      </View>
      <View style={styles.invitation}>
        <View style={styles.field}>
          <EmailField
            placeholder="Enter Friend's Email Id"
            value={email}
            onChange={changeEmail}
            error={isInvalid ? 'Invalid email id' : undefined}
          />
        </View>
        <RegularButton
          size="M"
          style="tertiary"
          label="Invite"
          buttonStyle={styles.invite}
          onPress={invite}
        />
      </View>
      {link !== '' && (
        <ShareLink
          heading="Share referral code"
          buttonLabel="Share"
          buttonColor={legacyColors.secondary}
          link={link}
          onShare={share}
        />
      )}
      <LinkText
        defaultStyle={TextStyles.Paragraph.Medium.S}
        style={styles.dashboard}
        onPress={showDashboard}
      >
        View Referral Dashboard
      </LinkText>
    </Card>
  );
}

/**
 * In the invitation row the field starts at 180 and takes up spare width, while the button starts
 * at 88 and gives way when space is short. On the dashboard link, the negative margin and the
 * padding use the same token and cancel out, so the larger touch area does not move its
 * neighbours.
 */
const styles = StyleSheet.create({
  intro: { gap: Space.S5 },
  // The field's placeholder has to fit. For that the button shrinks, and on an enlarged display it
  // moves to a line of its own.
  invitation: { flexDirection: 'row', flexWrap: isEnlarged ? 'wrap' : 'nowrap', gap: Space.S5 },
  field: { flexGrow: 1, flexBasis: 180 },
  invite: {
    flexShrink: 1,
    width: isEnlarged ? '100%' : 88,
    marginTop: 3,
    paddingHorizontal: Space.S2,
    backgroundColor: '#D9D9D9',
  },
  // The padding enlarges the touch area into the gaps around it.
  dashboard: {
    alignSelf: 'flex-start',
    marginVertical: -Space.S6,
    paddingVertical: Space.S6,
    color: legacyColors.secondary,
  },
});
