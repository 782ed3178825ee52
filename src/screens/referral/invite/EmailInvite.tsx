/*
 * Splits the e-mail invitation into a hook that holds its state and a form that only draws it. The
 * caller runs the hook and spreads its result into the form, so the typed address and the last
 * answer live as long as the caller does. The answer then decides between the refusal under the
 * field and the success line.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { AlertText } from '@/components/common/text/AlertText';
import { Space } from '@/theme/tokens';
import { TextStyles } from '@/theme/typography';
import { EmailField } from '../programme/EmailField';
import { GENERAL_PROGRAMME } from '../programme/programmes';
import { type InviteAnswer, useInvite } from '../programme/useInvite';

export function useEmailInvite(refCode: string, onInvited: () => void) {
  const [answer, setAnswer] = useState<InviteAnswer>();
  const form = useInvite(GENERAL_PROGRAMME, { refCode, onInvited, onAnswer: setAnswer });
  return { ...form, answer };
}

type Props = ReturnType<typeof useEmailInvite>;

export function EmailInvite({ answer, email, setEmail, isInvalid, setIsInvalid, invite }: Props) {
  // Undefined both before the first answer and after a successful one, so only an answer that
  // didn't invite counts as an error.
  const refusal = answer?.isInvited ? undefined : answer?.message;

  function edit(text: string) {
    setEmail(text);
    // Without this, the format error would outlast the text it was about, and keep hiding a
    // refusal or the success line.
    setIsInvalid(false);
  }

  return (
    <View style={styles.form}>
      <EmailField
        label="Enter mail id"
        placeholder="Enter mail Id"
        value={email}
        onChange={edit}
        error={isInvalid ? 'Invalid email id' : refusal}
      />
      {answer?.isInvited && !isInvalid && (
        <AlertText defaultStyle={TextStyles.Compact.Regular.XS} color="validation.success">
          Invitation sent successfully
        </AlertText>
      )}
      <RegularButton
        size="M"
        style="secondary"
        label="Invite Now"
        disabled={email === ''}
        onPress={invite}
      />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: Space.S6 } });
