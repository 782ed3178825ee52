import { StyleSheet, View } from 'react-native';
import { ReferralService } from '@/api/ReferralService';
import { ClosableSheet } from '@/components/common/sheets/ClosableSheet';
import { OrLine } from '@/components/common/text/OrLine';
import { useShowingCount } from '@/hooks/useShowing';
import { KeyboardScroll } from '@/platform/views/KeyboardScroll';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { logReferralEvent } from '../programme/logReferralEvent';
import { GENERAL_PROGRAMME } from '../programme/programmes';
import { ShareLink } from '../programme/ShareLink';
import type { Referrals } from '../programme/useReferrals';
import { EmailInvite, useEmailInvite } from './EmailInvite';
import { LinkChannels } from './LinkChannels';

interface Props {
  isOpen: boolean;
  referrals: Pick<Referrals, 'refCode' | 'link' | 'reload'>;
  /** The user's, which ends the shared text. */
  name?: string;
  onClose(): void;
}

const TITLE = 'Refer Now';
/** Keeps the message and the button under the focused field above the keyboard. */
const KEYBOARD_GAP = 108;

/** Invites a friend to the general programme by e-mail, or with the user's link. */
export function ReferNowModal(props: Props) {
  return <ReferNow key={useShowingCount(props.isOpen)} {...props} />;
}

function ReferNow({ isOpen, referrals, name, onClose }: Props) {
  const { refCode, link, reload } = referrals;
  // Kept here, since the sheet's content unmounts while another screen covers it.
  const emailInvite = useEmailInvite(refCode, reload);

  function share() {
    logReferralEvent(GENERAL_PROGRAMME.shareEvent, { refCode, inviteLink: link });
    ReferralService.getInviteLink(link, name);
  }

  return (
    <ClosableSheet isOpen={isOpen} label={TITLE} onClose={onClose} style={styles.sheet}>
      <KeyboardScroll
        bottomOffset={KEYBOARD_GAP}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.column}
      >
        <View style={styles.titles}>
          <Text role="heading" defaultStyle={TextStyles.Title.XS}>
            {TITLE}
          </Text>
          <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="mid" style={styles.subtitle}>
            {'Share your unique referral link with\nfriends & start earning'}
          </Text>
        </View>
        <EmailInvite {...emailInvite} />
        {link !== '' && (
          <ShareLink
            heading="Share referral link"
            buttonLabel="Send Invite"
            link={link}
            onShare={share}
          />
        )}
        <OrLine dots={15} />
        <LinkChannels refCode={refCode} link={link} />
      </KeyboardScroll>
    </ClosableSheet>
  );
}

const styles = StyleSheet.create({
  // Includes a message under the field, which would otherwise move the sheet.
  sheet: { height: 550, paddingBottom: 0 },
  column: { gap: Space.S9, paddingHorizontal: Space.S9, paddingBottom: Space.S9 },
  titles: { alignItems: 'center', gap: Space.S4 },
  subtitle: { textAlign: 'center' },
});
