/*
 * Offers the referral link through two buttons: one opens WhatsApp with a prepared message, the
 * other copies the link. The WhatsApp path logs the share first, then reports a missing app or a
 * failed opening as a toast. The copy path counts the copies, and an effect turns that count into
 * an announcement and a timer that resets it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChannelButton } from '@/components/referral/ChannelButton';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { announce } from '@/platform/announce';
import { sendByWhatsApp } from '@/platform/links';
import { showToast } from '@/platform/toast';
import { copyToClipboard } from '@/services/copyToClipboard';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { logReferralEvent } from '../programme/logReferralEvent';
import { GENERAL_PROGRAMME } from '../programme/programmes';

interface Props {
  refCode: string;
  link: string;
}

const INVITATION = 'Hey! Check out Parvel Money. Use my referral link to sign up:';
const COPIED_MS = 3000;
/** The fill behind each icon. */
const CIRCLE = '#F1F5F9';

export function LinkChannels({ refCode, link }: Props) {
  const { theme } = useTheme();
  const invitation = useRemoteConfig('referralContent')?.referralContent;
  /** How often the link was copied while "Copied!" is shown. Each copy restarts the timer. */
  const [copies, setCopies] = useState(0);

  // A copy at 0 s and another at 2 s raise the count from 1 to 2, so the cleanup drops the first
  // timer and the label lasts until 5 s. A boolean would stay true and not run the effect again.
  // The reset to 0 runs it once more, where the early return prevents another announcement.
  useEffect(() => {
    if (copies === 0) return;
    announce('Copied!');
    const timer = setTimeout(() => setCopies(0), COPIED_MS);
    return () => clearTimeout(timer);
  }, [copies]);

  function openWhatsApp() {
    logReferralEvent(GENERAL_PROGRAMME.shareEvent, {
      refCode,
      inviteLink: link,
      platform: 'whatsapp',
    });
    // `||` rather than `??`, so that an empty configured text also falls back to the default. A
    // result of false means that the app is missing, while a rejection gets its own message.
    sendByWhatsApp(`${invitation || INVITATION} ${link}`).then(
      (isInstalled) =>
        isInstalled || showToast('error', 'WhatsApp is not installed on your device'),
      () => showToast('error', 'Could not open WhatsApp'),
    );
  }

  return (
    <View style={styles.row}>
      <ChannelButton
        icon="whatsapp"
        iconColors={{ fill: '#059669' }}
        background={CIRCLE}
        label="Whatsapp"
        onPress={openWhatsApp}
      />
      <ChannelButton
        icon="link-01"
        iconColors={{ stroke: Color.Icon.default[theme] }}
        background={CIRCLE}
        label={copies > 0 ? 'Copied!' : 'Copy Link'}
        isDim={copies > 0 || link === ''}
        disabled={link === ''}
        onPress={() => copyToClipboard(link, () => setCopies((count) => count + 1))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: Space.S11 },
});
