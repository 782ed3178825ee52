import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { FieldRef } from '@/components/common/inputs/Field';
import { MOBILE_REGEX } from '@/constants/patterns';
import { useTimeout } from '@/hooks/useTimeout';
import { FirebaseRemoteConfigService } from '@/services/FirebaseRemoteConfigService';
import type { RouteOf } from '@/services/routeParams';
import { Space } from '@/theme/tokens';
import { digitsOnly } from '@/utils/masks';
import { ConsentText } from '../parts/ConsentText';
import { LoginHeaderComponent } from '../parts/LoginHeaderComponent';
import { MobileField } from '../parts/MobileField';
import { SignInFrame } from '../parts/SignInFrame';
import { useRecaptcha } from '../parts/useRecaptcha';
import { saveDeepLinkData } from './attribution';
import { type Action, COUNTRY_CODE, requestOtp } from './requestOtp';

const OTP_ACTIONS = { REGISTER: 'PHONE_SIGNUP_WITH_OTP', LOGIN: 'PHONE_LOGIN_WITH_OTP' } as const;

/**
 * Sign-up and login by mobile number. Tries sign-up first, then login if the number is registered.
 */
export function PhoneLoginScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteOf<'LoginScreen'>>();
  const field = useRef<FieldRef>(null);
  const schedule = useTimeout();
  const [text, setText] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const typed = digitsOnly(text);
  /** What "Get OTP" was pressed for. */
  const [mobile, setMobile] = useState('');

  useEffect(() => {
    void saveDeepLinkData(params);
    const timer = setTimeout(() => field.current?.focus(), 500);
    return () => clearTimeout(timer);
  }, [params]);

  useEffect(() => {
    FirebaseRemoteConfigService.init();
  }, []);

  const { Recaptcha, openRecaptcha, loading } = useRecaptcha<Action>({
    onVerify: async ({ action, captchaToken }) => {
      if (typed !== mobile) return setIsBusy(false); // edited while a check or the sign-up ran
      setIsBusy(true);
      const attribution = (await saveDeepLinkData(params)) ?? {}; // a referral may come late
      const outcome = await requestOtp({ action, captchaToken, mobile, attribution });
      if (outcome === 'registered') return startChallenge('LOGIN'); // stays busy for the login request
      if (outcome === 'sent') {
        navigation.navigate('VerifyOtpScreen', {
          action: OTP_ACTIONS[action],
          mobile,
          cCode: COUNTRY_CODE,
        });
      }
      setIsBusy(false);
    },
    onFailure: () => setIsBusy(false),
  });

  const startChallenge = (action: Action) => {
    Keyboard.dismiss();
    schedule(() => openRecaptcha(action), 100);
  };

  return (
    <SignInFrame
      label="Get OTP"
      isBusy={isBusy || loading}
      canSubmit={MOBILE_REGEX.test(typed)}
      onSubmit={() => {
        setMobile(typed);
        startChallenge('REGISTER');
      }}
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
