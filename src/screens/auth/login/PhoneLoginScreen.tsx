import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { ConsentText } from '@/components/auth/ConsentText';
import { LoginHeaderComponent } from '@/components/auth/LoginHeaderComponent';
import { MobileField } from '@/components/auth/MobileField';
import { digitsOf } from '@/components/auth/mobileText';
import { SignInFrame } from '@/components/auth/SignInFrame';
import { useRecaptcha } from '@/components/auth/useRecaptcha';
import { MOBILE_REGEX } from '@/constants/patterns';
import { useTimeout } from '@/hooks/useTimeout';
import { showAlert } from '@/platform/alert';
import { BranchService } from '@/services/BranchService';
import { CommonService } from '@/services/CommonService';
import { FirebaseRemoteConfigService } from '@/services/FirebaseRemoteConfigService';
import type { RouteOf } from '@/services/routeParams';
import { LoginService } from '@/services/session/LoginService';
import { Space } from '@/theme/tokens';
import { type Attribution, saveDeepLinkData, withoutReservedFields } from './attribution';
import { readLogin, readSignUp, TRY_LATER } from './otpResponses';
import { requestWithTimeout, TIMED_OUT } from './requestWithTimeout';

type Action = 'REGISTER' | 'LOGIN';

const COUNTRY_CODE = '91';

const REQUESTS = {
  REGISTER: {
    send: LoginService.register,
    fields: { generateOtp: true, source: 'mobileSignup' },
    read: readSignUp,
    next: 'PHONE_SIGNUP_WITH_OTP',
  },
  LOGIN: {
    send: LoginService.login,
    fields: { source: 'mobileLogin' },
    read: readLogin,
    next: 'PHONE_LOGIN_WITH_OTP',
  },
} as const;

/**
 * Sign-up and login by mobile number. Tries sign-up first, then login if the number is registered.
 */
export function PhoneLoginScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteOf<'LoginScreen'>>();
  const field = useRef<TextInput>(null);
  const schedule = useTimeout();
  const [text, setText] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const [attribution, setAttribution] = useState<Attribution>({});
  const mobile = digitsOf(text);

  const loadAttribution = useEffectEvent(async () => {
    const record = await saveDeepLinkData(params);
    if (record) setAttribution(record);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link may reopen the screen with new params
  useEffect(() => {
    void loadAttribution();
    const timer = setTimeout(() => field.current?.focus(), 500);
    return () => clearTimeout(timer);
  }, [params]);

  useEffect(() => {
    FirebaseRemoteConfigService.init();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void loadAttribution();
    });
    return () => subscription.remove();
  }, []);

  const { Recaptcha, openRecaptcha, loading } = useRecaptcha<Action>({
    onVerify: ({ action, captchaToken }) => void requestCode(action, captchaToken),
    onFailure: () => setIsBusy(false),
  });

  const startChallenge = (action: Action) => {
    Keyboard.dismiss();
    schedule(() => openRecaptcha(action), 100);
  };

  const requestCode = async (action: Action, captchaToken: string) => {
    const { send, fields, read, next } = REQUESTS[action];
    const body = { ...fields, cCode: COUNTRY_CODE, captchaToken, mobile };
    setIsBusy(true);
    try {
      const response = await requestWithTimeout((options) =>
        send({ ...body, ...withoutReservedFields(attribution) }, options),
      );
      const outcome = response ? read(response) : { refusal: TIMED_OUT };
      if (outcome === 'registered') return startChallenge('LOGIN'); // stays busy for the login request
      if (outcome === 'sent') {
        if (action === 'REGISTER') {
          const { idfv, aaid } = attribution;
          void BranchService.saveAppInstallDetails({ mobile: COUNTRY_CODE + mobile, idfv, aaid });
        }
        navigation.navigate('VerifyOtpScreen', { action: next, mobile, cCode: COUNTRY_CODE });
      } else {
        showAlert('', outcome.refusal);
      }
    } catch (error) {
      if (action === 'LOGIN') showAlert('', TRY_LATER);
      else CommonService.showToast('error', (error as Error).message || TRY_LATER);
    }
    setIsBusy(false);
  };

  return (
    <SignInFrame
      label="Get OTP"
      isBusy={isBusy || loading}
      canSubmit={MOBILE_REGEX.test(mobile)}
      onSubmit={() => startChallenge('REGISTER')}
    >
      <LoginHeaderComponent
        heading="Welcome!"
        title={"Let's start with your\nmobile number"}
        screen="LoginPage"
      />
      {Recaptcha}
      <View style={styles.form}>
        <MobileField ref={field} value={text} onChange={setText} />
        <ConsentText withMessages />
      </View>
    </SignInFrame>
  );
}

const styles = StyleSheet.create({
  form: { marginTop: Space.S11, gap: Space.S7 },
});
