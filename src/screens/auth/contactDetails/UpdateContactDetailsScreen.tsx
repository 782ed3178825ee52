import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FieldRef } from '@/components/common/inputs/Field';
import { Svg } from '@/components/common/Svg';
import { OrLine } from '@/components/common/text/OrLine';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { useForm } from '@/hooks/useForm';
import { failureText } from '@/http/HttpError';
import { watchSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { platformName } from '@/platform/platformName';
import { showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import type { RouteOf } from '@/services/routeParams';
import { logReferrer } from '@/services/session/completeSignUp';
import { confirmAbandonSignUp } from '@/services/session/signOut';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { digitsOnly, emailAddress } from '@/utils/masks';
import { ConsentText } from '../parts/ConsentText';
import { ContactField } from '../parts/ContactField';
import { LoginHeaderComponent } from '../parts/LoginHeaderComponent';
import { MobileField } from '../parts/MobileField';
import { SignInFrame } from '../parts/SignInFrame';
import { type Contact, isComplete, lacksName, sanitizeName } from './contactForm';
import { saveContact, sendCode } from './contactRequests';
import { GoogleSignIn } from './GoogleSignIn';
import { useDisableHardwareBack } from './useDisableHardwareBack';

const LABELS = {
  email: { title: 'Connect your email', button: 'Get email OTP', contact: 'email' },
  phone: {
    title: 'Connect your mobile\nnumber',
    button: 'Get OTP',
    contact: 'mobile number',
  },
};

/** Blocks the user until their e-mail address or phone number is verified. */
export function UpdateContactDetailsScreen() {
  const navigation = useNavigation();
  const { theme } = useTheme();
  const { session, action } = useRoute<RouteOf<'UpdateContactDetailsScreen'>>().params;
  const firstField = useRef<FieldRef>(null);
  const latestContact = useRef<Contact>(undefined);

  const isPhone = action === 'VERIFY_PHONE';
  const labels = isPhone ? LABELS.phone : LABELS.email;
  const needsName = lacksName(session.name ?? '');
  const phone = session.phone ?? '';
  const sessionVerification = session.verified ?? false;

  const requestCode = async (contact: Contact) => {
    const { name, email, mobile } = contact;
    const number = { mobile: digitsOnly(mobile), cCode: '91' };
    const hasSignedOut = watchSignOut();
    const refusal = await sendCode(isPhone ? number : undefined);
    if (hasSignedOut()) return;
    if (contact !== latestContact.current) return; // corrected meanwhile
    if (refusal) return showAlert('', refusal);
    if (!navigation.isFocused()) return; // reading the terms
    if (isPhone) return navigation.navigate('VerifyOtpScreen', { action, ...number });
    navigation.navigate('EmailOtpScreen', { name, email, phone, sessionVerification });
    AnalyticsService.logEvent({ eventName: ANALYTICS_EVENTS.Signup_manual_email.eventName });
  };

  const { values, setValue, submit, isSubmitting } = useForm<Contact>({
    initialValues: { name: session.name ?? '', email: session.email ?? '', mobile: '' },
    async onSubmit(contact) {
      latestContact.current = contact;
      const refusal = await saveContact({ name: contact.name, email: contact.email });
      if (refusal) showAlert('', refusal);
      else void requestCode(contact); // not awaited, so the button is enabled again right away
    },
    async onError(error) {
      const failure = `Something went wrong, unable to verify the ${labels.contact}`;
      showToast('error', failureText(error, failure));
      await new Promise((resolve) => setTimeout(resolve, 500));
    },
  });
  const { name, email, mobile } = values;

  useDisableHardwareBack();
  const start = useEffectEvent(() => {
    firstField.current?.focus();
    if (!sessionVerification) void logReferrer({ name, email, phone });
  });
  useEffect(() => start(), []);

  return (
    <SignInFrame
      label={labels.button}
      isBusy={isSubmitting}
      canSubmit={isComplete(action, values)}
      onSubmit={submit}
    >
      <LoginHeaderComponent title={labels.title} goBackAction={confirmAbandonSignUp} />
      <View style={styles.form}>
        {!isPhone && (
          <>
            <GoogleSignIn sessionVerification={sessionVerification} phone={phone} />
            <OrLine />
          </>
        )}
        {needsName && (
          <ContactField
            ref={firstField}
            aria-label="Name"
            placeholder="Enter your name"
            autoComplete="name"
            value={name}
            mask={sanitizeName}
            onChangeText={(text) => setValue('name', text)}
          />
        )}
        {isPhone && (
          <MobileField
            ref={needsName ? undefined : firstField}
            value={mobile}
            onChange={(text) => setValue('mobile', text)}
          />
        )}
        {action === 'VERIFY_EMAIL' && (
          <ContactField
            ref={needsName ? undefined : firstField}
            lead={<Svg icon="mail-01" size={16} stroke={Color.Icon.dim[theme]} />}
            aria-label="E-mail address"
            placeholder="Enter your email"
            autoComplete="email"
            autoCapitalize="none"
            // Android's e-mail keyboard shows suggestions; "visible-password" doesn't.
            keyboardType={platformName === 'android' ? 'visible-password' : 'email-address'}
            value={email}
            mask={emailAddress}
            onChangeText={(text) => setValue('email', text)}
          />
        )}
        <ConsentText />
      </View>
    </SignInFrame>
  );
}

const styles = StyleSheet.create({
  form: { marginTop: Space.S11, gap: Space.S7 },
});
