import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { useAction } from '@/hooks/useAction';
import { useTimeout } from '@/hooks/useTimeout';
import { errorMessage, failureText } from '@/http/HttpError';
import { showAlert } from '@/platform/alert';
import { showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import type { RouteOf } from '@/services/routeParams';
import { completeSignUp, logReferrer } from '@/services/session/completeSignUp';
import { LoginService } from '@/services/session/LoginService';
import { useDisableHardwareBack } from '../contactDetails/useDisableHardwareBack';
import { ConsentText } from '../parts/ConsentText';
import { LoginHeaderComponent } from '../parts/LoginHeaderComponent';
import { ResendRow } from '../parts/ResendRow';
import { SignInFrame } from '../parts/SignInFrame';
import { SuccessSheet } from '../parts/SuccessSheet';
import { CodeBoxes } from './CodeBoxes';
import { CODE_LENGTH } from './editCode';
import { UNABLE_TO_VERIFY, verifyEmail } from './verifyEmail';

const UNABLE_TO_SEND = 'Unable to send OTP. Please try again.';

/** Verifies the user's e-mail address with the OTP sent to it. */
export function EmailOtpScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteOf<'EmailOtpScreen'>>();
  const { name, email, phone, sessionVerification = false } = params;
  const boxes = useRef<{ focus(): void }>(null);
  const schedule = useTimeout();
  const [code, setCode] = useState('');
  const [isLocked, setIsLocked] = useState(true);
  const [isVerified, setIsVerified] = useState(false);

  useDisableHardwareBack();
  const start = useEffectEvent(() => {
    boxes.current?.focus();
    if (!sessionVerification) void logReferrer({ name, email, phone });
  });
  useEffect(() => start(), []);

  const [resend, isResending] = useAction(
    async () => {
      setCode('');
      schedule(() => boxes.current?.focus(), 100);
      const { data } = await LoginService.getUpdateEmailOtp();
      if (!data.success || data.msg !== 'OTP Generated') return showAlert('', UNABLE_TO_SEND);
      setIsLocked(true);
      showToast('success', 'OTP sent successfully');
    },
    { onError: (error) => showAlert('', failureText(error, UNABLE_TO_SEND)) },
  );

  const [verify, isVerifying] = useAction(
    async () => {
      const { eventName } = ANALYTICS_EVENTS.Signup_manual_email_OTP;
      AnalyticsService.logEvent({ eventName });
      const response = await verifyEmail({ otp: code, name, email });
      await completeSignUp(response, { name, email, phone });
      setIsVerified(true);
    },
    { onError: (error) => showAlert('', errorMessage(error, UNABLE_TO_VERIFY)) },
  );

  const goToSurvey = () => {
    setIsVerified(false);
    navigation.navigate('LoginQuestionsScreen', { name });
  };

  return (
    <SignInFrame
      bottomSpace={20}
      label="Verify"
      isBusy={isVerifying}
      canSubmit={code.length === CODE_LENGTH}
      onSubmit={verify}
    >
      <LoginHeaderComponent
        title="Verify your email"
        subTitle={`Enter the OTP Sent to\n${email}`}
        goBackAction={navigation.goBack}
        subTitleAction={navigation.goBack}
      />
      <View style={styles.code}>
        <CodeBoxes ref={boxes} code={code} setCode={setCode} />
        <ResendRow
          isLocked={isLocked}
          setIsLocked={setIsLocked}
          isBusy={isResending}
          onResend={resend}
        />
      </View>
      <ConsentText />
      <SuccessSheet isOpen={isVerified} onEnd={goToSurvey} />
    </SignInFrame>
  );
}

const styles = StyleSheet.create({
  code: { flexGrow: 1, gap: 10, marginTop: 40, paddingBottom: 24 },
});
