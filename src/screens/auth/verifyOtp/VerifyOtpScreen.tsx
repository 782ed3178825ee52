/*
 * Takes a four-digit code, typed or read from an SMS, and has it verified. Either way it lands in
 * `code`, and a complete code opens the bot check, whose token then starts the request. Resending
 * takes the same route under the label RESEND_OTP, and both requests end in `handleOutcome`. A
 * success saves the session first and then opens the success sheet, which leads home when it ends.
 * The reducer tracks the verification, while the resend has its own busy flag.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useReducer, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Layer } from '@/components/common/sheets/Layer';
import { AppDebugModal } from '@/components/staff/AppDebugModal';
import { useAction } from '@/hooks/useAction';
import { useAnnouncement } from '@/hooks/useAnnouncement';
import { useIsMounted } from '@/hooks/useIsMounted';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import type { Session } from '@/http/session';
import { watchSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { platformName } from '@/platform/platformName';
import { smsRetriever } from '@/platform/sdk/smsRetriever';
import { showToast } from '@/platform/toast';
import type { OtpAction, RouteOf } from '@/services/routeParams';
import { saveSession } from '@/services/session/saveSession';
import { showHome } from '@/services/showHome';
import { HIDDEN_STAFF_CODE } from '@/settings/company';
import { SMS_APP_HASH } from '@/settings/vendors';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { ConsentText } from '../parts/ConsentText';
import { LoginHeaderComponent } from '../parts/LoginHeaderComponent';
import { OTPInputComponent } from '../parts/OTPInputComponent';
import { ResendRow } from '../parts/ResendRow';
import { SignInFrame } from '../parts/SignInFrame';
import { SuccessSheet } from '../parts/SuccessSheet';
import { useRecaptcha } from '../parts/useRecaptcha';
import { codeInSms, maskNumber } from './codeText';
import { type Outcome, resendOtp, verifyOtp } from './otpRequests';
import { switchUser } from './switchUser';
import { verificationReducer } from './verification';

/**
 * The pattern in `canSubmit` also assumes four digits, so the two must change together.
 */
const LENGTH = 4;

/** Verifies an SMS OTP and completes the sign-up, login or contact update it was sent for. */
export function VerifyOtpScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteOf<'VerifyOtpScreen'>>();
  const { action, mobile } = params;
  const { theme } = useTheme();
  const [code, setCode] = useState('');
  // Neither value has a meaning of its own. Each resend flips it, because setting the same value
  // twice would not be a change.
  const [focus, setFocus] = useState(false);
  // Starts locked, and locks again whenever a code has been sent.
  const [isLocked, setIsLocked] = useState(true);
  const [verification, dispatch] = useReducer(verificationReducer, { step: 'editing' });
  const [showsTools, setShowsTools] = useState(false);
  const isMounted = useIsMounted();
  useAnnouncement(verification.step === 'wrongCode' ? verification.text : '');

  // biome-ignore lint/correctness/useExhaustiveDependencies: reset the code when the action changes
  useEffect(() => {
    // The route can receive new params while the screen stays mounted, and a code sent for one
    // action is no use for another.
    setCode('');
    setIsLocked(true);
  }, [action]);

  // `||` lets an empty value from remote config fall back to the built-in hash as well.
  const hash = useRemoteConfig('appConf')?.smsAutoVerifyHashCode || SMS_APP_HASH;
  useEffect(() => {
    if (platformName !== 'android') return;
    // The returned value becomes the effect's cleanup, which ends the old subscription before one
    // with a new hash starts.
    return smsRetriever.onSms((text) => {
      const received = codeInSms(text, hash);
      // Just fills the field; verification then starts through `onCodeChange`, as for a typed
      // code.
      if (received) setCode(received);
    });
  }, [hash]);

  const goToDashboard = async (session?: Session) => {
    if (!isMounted.current) return; // the user went back to change the number
    try {
      // Has to succeed before `accepted` is dispatched, since that opens the sheet that leads
      // home. If saving fails, the user stays here and sees the alert.
      if (session) await saveSession(session);
      Keyboard.dismiss();
      dispatch({ type: 'accepted', session });
    } catch {
      showAlert('', 'Unable to save session details');
    }
  };

  const completeSignIn = async (user: Session) => {
    // Both PHONE_LOGIN_WITH_OTP and PHONE_SIGNUP_WITH_OTP go through `switchUser`. VERIFY_PHONE
    // contains the word but doesn't start with it, so its session is used as it is.
    const session = action.startsWith('PHONE') ? await switchUser(user) : user;
    // Without a session from `switchUser` the sign-in ends here, and nothing is saved.
    if (session) await goToDashboard(session);
  };

  const handleOutcome = async (request: Promise<Outcome>) => {
    // Must start before the wait, or a sign-out during the request would go unnoticed.
    const hasSignedOut = watchSignOut();
    const outcome = await request;
    if (hasSignedOut()) return; // an alert has said that the session had expired
    switch (outcome.type) {
      case 'signedIn':
        // Returned so that `verify` waits for the whole sign-in and the button stays busy until
        // then.
        return completeSignIn(outcome.session);
      case 'verified':
        return goToDashboard(outcome.session);
      case 'sent':
        setIsLocked(true);
        return showToast('success', 'OTP sent successfully');
      case 'wrongCode':
        return dispatch({ type: 'rejected', text: outcome.text || 'Please enter correct OTP' });
      default:
        return showToast('error', outcome.text);
    }
  };

  const verify = async (captchaToken: string) => {
    // Handlers are rebuilt on each render, so `code` is the current text: after an edit from 1234
    // to 123, the length is 3 and the token goes unused.
    if (code.length < LENGTH) return; // edited while the challenge ran
    dispatch({ type: 'requestStarted' });
    await handleOutcome(verifyOtp(params, captchaToken, code));
    // Follows `rejected` and `accepted` too, so the reducer must keep those results when this
    // arrives.
    dispatch({ type: 'requestEnded' });
  };

  // Tracked outside the verification reducer because the two requests may overlap.
  const [resend, isResending] = useAction(async (captchaToken: string) => {
    // Emptied before the request, as the user is about to get a new code.
    setCode('');
    setFocus((last) => !last);
    await handleOutcome(resendOtp(params, captchaToken));
  });

  const { Recaptcha, openRecaptcha, loading, pendingAction } = useRecaptcha<
    OtpAction | 'RESEND_OTP'
  >({
    // The label returned with the token decides which request it is spent on.
    onVerify: ({ action: label, captchaToken }) =>
      void (label === 'RESEND_OTP' ? resend(captchaToken) : verify(captchaToken)),
  });

  const onCodeChange = (isReady: boolean) => {
    // Sent for incomplete codes too, so that an error disappears with the first edit.
    dispatch({ type: 'codeChanged' });
    // A late SMS can still change the code after success; it must not start a second verification.
    if (!isReady || verification.step === 'verified') return;
    Keyboard.dismiss();
    // Compared before the bot check opens, so this code is not sent to the server.
    if (code === HIDDEN_STAFF_CODE) {
      setCode('');
      setShowsTools(true);
    } else {
      openRecaptcha(action);
    }
  };

  const startResend = () => {
    Keyboard.dismiss(); // on iPhones it would lie over the bot check
    // Takes the place of a verification whose bot check is still running.
    openRecaptcha('RESEND_OTP');
  };

  // Also decides whether the success sheet is open. A verified step without a session gives an
  // object holding undefined, which still opens it.
  const homeParams =
    verification.step === 'verified' ? { session: verification.session } : undefined;

  return (
    <SignInFrame
      label="Verify"
      isBusy={loading || isResending || verification.step === 'verifying'}
      canSubmit={/^\d{4}$/.test(code) && verification.step === 'editing'}
      onSubmit={() => openRecaptcha(action)}
    >
      <LoginHeaderComponent
        title={'Verify your mobile\nnumber'}
        subTitle={`Enter the OTP sent to ${maskNumber(mobile)}`}
        screen="mobileOtpScreen"
        goBackAction={navigation.goBack}
        subTitleAction={navigation.goBack}
      />
      {Recaptcha}
      <OTPInputComponent
        code={code}
        setCode={setCode}
        maximumLength={LENGTH}
        focus={focus}
        setIsPinReady={onCodeChange}
      />
      <View style={styles.below}>
        {verification.step === 'wrongCode' && (
          <View role="alert" style={styles.error}>
            <Icon
              name="alert-circle-outline"
              size={14}
              color={Color.Text.validation.error[theme]}
            />
            <Text defaultStyle={TextStyles.Compact.Regular.XS} color="validation.error">
              {verification.text}
            </Text>
          </View>
        )}
        <ResendRow
          isLocked={isLocked}
          setIsLocked={setIsLocked}
          isBusy={isResending || pendingAction === 'RESEND_OTP'}
          onResend={startResend}
        />
        <ConsentText withMessages />
      </View>

      <SuccessSheet isOpen={homeParams !== undefined} onEnd={() => showHome(homeParams)} />
      <Layer
        isOpen={showsTools}
        label="Staff tools"
        animationType="slide"
        transparent={false}
        onBack={() => setShowsTools(false)}
      >
        <AppDebugModal close={() => setShowsTools(false)} />
      </Layer>
    </SignInFrame>
  );
}

const styles = StyleSheet.create({
  below: { gap: Space.S7, marginTop: Space.S7 },
  error: { flexDirection: 'row', alignItems: 'center', gap: Space.S3 },
});
