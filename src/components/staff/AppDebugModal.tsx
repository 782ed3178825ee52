import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import type { FieldRef } from '@/components/common/inputs/Field';
import { LabeledBorderInput } from '@/components/common/inputs/LabeledBorderInput';
import { Screen } from '@/components/common/Screen';
import { Svg } from '@/components/common/Svg';
import { useForm } from '@/hooks/useForm';
import { useIsMounted } from '@/hooks/useIsMounted';
import type { Session } from '@/http/session';
import { showAlert } from '@/platform/alert';
import { LoginService } from '@/services/session/LoginService';
import { saveSession, sessionFromResponse } from '@/services/session/saveSession';
import { showHome } from '@/services/showHome';
import { STAFF_LOGIN_PREFIX } from '@/settings/company';
import { Space } from '@/theme/tokens';
import { logError } from '@/utils/logError';
import { emailAddress } from '@/utils/masks';

/** The keyboard won't open until the form has finished sliding in. */
const FOCUS_DELAY_MS = 500;
const NAVIGATE_DELAY_MS = 1000;

async function signIn({ email, password }: { email: string; password: string }) {
  try {
    const { data } = await LoginService.login({
      password,
      source: 'iosApp',
      email: STAFF_LOGIN_PREFIX + email,
    });
    return data.success ? sessionFromResponse(data) : undefined;
  } catch (error) {
    logError('Switch User (Err):', error);
    return undefined;
  }
}

async function completeSignIn(session: Session): Promise<void> {
  try {
    await saveSession(session);
    Keyboard.dismiss();
    setTimeout(showHome, NAVIGATE_DELAY_MS);
  } catch {
    showAlert('', 'Unable to save session details');
  }
}

/** Lets staff sign in as another user, to see what that user sees. */
export function AppDebugModal({ close }: { close?(): void }) {
  const emailField = useRef<FieldRef>(null);
  const passwordField = useRef<FieldRef>(null);
  const isMounted = useIsMounted();
  useEffect(() => {
    const timer = setTimeout(() => emailField.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  const { values, field, submit, isSubmitting } = useForm({
    initialValues: { email: '', password: '' },
    async onSubmit(credentials) {
      const session = await signIn(credentials);
      if (session && isMounted.current) await completeSignIn(session);
    },
  });
  const canSubmit = values.email !== '' && values.password !== '';

  return (
    <Screen background="white" style={styles.form}>
      <View style={styles.close}>
        <Svg icon="x-close" stroke="black" onPress={close} />
      </View>
      <LabeledBorderInput
        ref={emailField}
        label="Enter E-mail"
        isRequired={false}
        {...field('email')}
        mask={emailAddress}
        placeholder="Enter email id"
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <LabeledBorderInput
        ref={passwordField}
        label="Password"
        isRequired={false}
        {...field('password')}
        placeholder="Enter password"
        secureTextEntry
        onSubmitEditing={() => canSubmit && submit()}
      />
      <RegularButton
        size="L"
        label="Continue"
        showActivityIndicator={isSubmitting}
        disabled={isSubmitting || !canSubmit}
        onPress={submit}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  form: { gap: Space.S9, padding: Space.S9 },
  close: { alignSelf: 'flex-end' },
});
