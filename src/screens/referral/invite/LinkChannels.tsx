import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { sendByWhatsApp } from '@/platform/links';
import { showToast } from '@/platform/toast';
import { copyToClipboard } from '@/services/copyToClipboard';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { logReferralEvent } from '../programme/logReferralEvent';
import { GENERAL_PROGRAMME } from '../programme/programmes';

interface Props {
  refCode: string;
  link: string;
}

const INVITATION = 'Hey! Check out Parvel Money. Use my referral link to sign up:';
const COPIED_MS = 3000;

export function LinkChannels({ refCode, link }: Props) {
  const { theme } = useTheme();
  const invitation = useRemoteConfig('referralContent')?.referralContent;
  /** How often the link was copied while "Copied!" is shown. Each copy restarts the timer. */
  const [copies, setCopies] = useState(0);

  useEffect(() => {
    if (copies === 0) return;
    const timer = setTimeout(() => setCopies(0), COPIED_MS);
    return () => clearTimeout(timer);
  }, [copies]);

  function openWhatsApp() {
    logReferralEvent(GENERAL_PROGRAMME.shareEvent, {
      refCode,
      inviteLink: link,
      platform: 'whatsapp',
    });
    sendByWhatsApp(`${invitation || INVITATION} ${link}`).then(
      (isInstalled) =>
        isInstalled || showToast('error', 'WhatsApp is not installed on your device'),
      () => showToast('error', 'Could not open WhatsApp'),
    );
  }

  return (
    <View style={styles.row}>
      <Channel label="Whatsapp" onPress={openWhatsApp}>
        <Svg icon="whatsapp" fill="#059669" />
      </Channel>
      <Channel
        label={copies > 0 ? 'Copied!' : 'Copy Link'}
        isDim={copies > 0 || link === ''}
        disabled={link === ''}
        onPress={() => copyToClipboard(link, () => setCopies((count) => count + 1))}
      >
        <Svg icon="link-01" stroke={Color.Icon.default[theme]} />
      </Channel>
    </View>
  );
}

interface ChannelProps {
  label: string;
  isDim?: boolean;
  disabled?: boolean;
  onPress(): void;
  /** The icon. */
  children: ReactNode;
}

const Channel = ({ label, isDim = false, disabled, onPress, children }: ChannelProps) => (
  <Touchable disabled={disabled} onPress={onPress} style={styles.channel}>
    <View style={styles.circle}>{children}</View>
    <Text
      aria-live="polite"
      defaultStyle={TextStyles.Compact.Medium.XS}
      color={isDim ? 'dim' : 'default'}
    >
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: Space.S11 },
  channel: { alignItems: 'center', gap: Space.S4, minWidth: 72 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: Space.S14,
    height: Space.S14,
    borderRadius: Radius.ROUND,
    backgroundColor: '#F1F5F9',
  },
});
