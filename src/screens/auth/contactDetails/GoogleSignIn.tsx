import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { Touchable } from '@/components/common/Touchable';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { useAction } from '@/hooks/useAction';
import { showAlert } from '@/platform/alert';
import { googleSignIn } from '@/platform/sdk/googleSignIn';
import { AnalyticsService } from '@/services/AnalyticsService';
import { logReferrer } from '@/services/session/completeSignUp';
import { ASSET_HOST } from '@/settings/company';
import { GOOGLE_SIGN_IN } from '@/settings/vendors';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { SuccessSheet } from '../parts/SuccessSheet';
import { chooseAccount, connectAccount } from './googleAccount';

interface Props {
  /** Whether the user's e-mail address was verified before. */
  sessionVerification: boolean;
  phone: string;
}

const LOGO = `${ASSET_HOST}app/images/webp/login/Google-logo.webp`;

/** Verifies the user's e-mail address by their Google account. */
export function GoogleSignIn({ sessionVerification, phone }: Props) {
  const navigation = useNavigation();
  const { theme } = useTheme();
  const [isConnecting, setIsConnecting] = useState(false);
  const [connected, setConnected] = useState<{ name: string }>();

  const start = useEffectEvent(() => {
    if (!sessionVerification) void logReferrer({ name: '', email: '', phone });
    const { webClientId, iosClientId } = GOOGLE_SIGN_IN;
    googleSignIn
      .configure({ webClientId, iosClientId, scopes: ['profile', 'email'] })
      .catch(() => {}); // surfaces later as a sign-in error
  });
  useEffect(() => start(), []);

  const [signIn] = useAction(
    async () => {
      AnalyticsService.logEvent({ eventName: ANALYTICS_EVENTS.Signup_Gmail.eventName });
      const accessToken = await chooseAccount();
      if (!accessToken) {
        return showAlert('Error', 'Cannot sign-up with Google. Please try again.');
      }
      setIsConnecting(true);
      const connection = connectAccount(accessToken, phone);
      const outcome = await connection.finally(() => setIsConnecting(false));
      if ('name' in outcome) setConnected(outcome);
      else showAlert(outcome.title, outcome.message);
    },
    {
      onError: (error) => showAlert('Error', (error as Error).message || 'Something went wrong.'),
    },
  );

  const goToSurvey = () => {
    setConnected(undefined);
    navigation.navigate('LoginQuestionsScreen', connected);
  };

  return (
    <>
      <Touchable
        disabled={isConnecting}
        onPress={signIn}
        style={[
          styles.button,
          { borderColor: Color.Stroke.mid[theme] },
          isConnecting && styles.disabled,
        ]}
      >
        <Picture uri={LOGO} style={styles.logo} />
        <Text defaultStyle={TextStyles.Paragraph.Medium.L}>Continue with Google</Text>
      </Touchable>
      <SuccessSheet isOpen={connected !== undefined} duration={2000} onEnd={goToSurvey} />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.S6,
    paddingVertical: Space.S9,
    paddingHorizontal: Space.S5,
    borderWidth: 1,
    borderRadius: Radius.ROUND,
  },
  disabled: { opacity: 0.5 },
  logo: { width: 24, height: 24 },
});
