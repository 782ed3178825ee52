import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { LabeledBorderInput } from '@/components/common/inputs/LabeledBorderInput';
import { Screen } from '@/components/common/Screen';
import { Svg } from '@/components/common/Svg';
import { useAction } from '@/hooks/useAction';
import { useIsMounted } from '@/hooks/useIsMounted';
import type { Session } from '@/http/session';
import { showAlert } from '@/platform/alert';
import { LoginService } from '@/services/session/LoginService';
import { saveSession, sessionFromResponse } from '@/services/session/saveSession';
import { showHome } from '@/services/showHome';
import { STAFF_LOGIN_PREFIX } from '@/settings/company';
import { Space } from '@/theme/tokens';
import { logError } from '@/utils/logError';

/** The keyboard won't open until the form has finished sliding in. */
const FOCUS_DELAY_MS = 500;
const NAVIGATE_DELAY_MS = 1000;

/** Lets staff sign in as another user, to see what that user sees. */
export function AppDebugModal({ close }: { close?(): void }) {
  const emailField = useRef<TextInput>(null);
  const passwordField = useRef<TextInput>(null);
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const canSubmit = email !== '' && password !== '';

  const isMounted = useIsMounted();
  useEffect(() => {
    const timer = setTimeout(() => emailField.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  const [signIn, isBusy] = useAction(async () => {
    try {
      const { data } = await LoginService.login({
        password,
        source: 'iosApp',
        email: STAFF_LOGIN_PREFIX + email,
      });
      if (data.success && isMounted.current) await completeSignIn(sessionFromResponse(data));
    } catch (error) {
      logError('Switch User (Err):', error);
    }
  });

  const completeSignIn = async (session: Session) => {
    try {
      await saveSession(session);
      Keyboard.dismiss();
      setTimeout(showHome, NAVIGATE_DELAY_MS);
    } catch {
      showAlert('', 'Unable to save session details');
    }
  };

  return (
    <Screen background="white" style={styles.form}>
      <View style={styles.close}>
        <Svg icon="x-close" stroke="black" onPress={close} />
      </View>
      <LabeledBorderInput
        ref={emailField}
        label="Enter E-mail"
        isRequired={false}
        value={email}
        onChangeText={(text) => setEmail(text.toLowerCase())}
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
        value={password}
        onChangeText={setPassword}
        placeholder="Enter password"
        secureTextEntry
        onSubmitEditing={() => canSubmit && signIn()}
      />
      <RegularButton
        size="L"
        label="Continue"
        showActivityIndicator={isBusy}
        disabled={isBusy || !canSubmit}
        onPress={signIn}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  form: { gap: Space.S9, padding: Space.S9 },
  close: { alignSelf: 'flex-end' },
});
