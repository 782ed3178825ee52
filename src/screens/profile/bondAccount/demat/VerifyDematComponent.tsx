/*
 * Takes a demat number twice, looks up its participant and saves the number with the participant's
 * name. `entryOf` sorts the two inputs into incomplete, different or confirmed, and that result
 * decides both what is looked up and whether saving is possible. The inputs hold the number as
 * grouped by `groupDemat`, so `submit` ungroups it before it is sent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UserService } from '@/api/UserService';
import { Icon } from '@/components/common/Icon';
import { Touchable } from '@/components/common/Touchable';
import { CommonService } from '@/services/CommonService';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';
import { Space } from '@/theme/tokens';
import { FormButton } from '../forms/FormButton';
import { FormInput } from '../forms/FormInput';
import { Note } from '../forms/Note';
import { saveDetails } from '../forms/saveDetails';
import { type DetailsProps, useDetailsForm } from '../forms/useDetailsForm';
import { useLookup } from '../forms/useLookup';
import { entryOf, groupDemat, MISMATCH, readDematForm, ungroupDemat } from './dematForm';

const MESSAGES = {
  success: 'Your DEMAT details are linked successfully!',
  failure: 'Something went wrong, unable to save your DEMAT details.',
};

/** The participant is found by the first eight characters. */
const findParticipant = (demat: string) => UserService.validateDemat(demat.slice(0, 8));

export function VerifyDematComponent(props: DetailsProps) {
  // Consent is ticked from the start; unticking it disables the button.
  const [hasConsent, setHasConsent] = useState(true);
  const { values, field, save, isSaving } = useDetailsForm(props, readDematForm);

  const entry = entryOf(values);
  // While the two numbers differ, the last participant stays on the screen.
  const [lookedUp, setLookedUp] = useState('');
  // Chooses the number to look up. An incomplete entry clears it, a confirmed one sets it, and a
  // different one keeps the last: after A has been confirmed, a differing confirmation still gives
  // A, so its participant stays.
  const next = { incomplete: '', different: lookedUp, confirmed: values.demat }[entry];
  // React allows a component to set its own state while rendering and renders it again at once.
  // The comparison ends this after one extra pass, as `next` then equals `lookedUp`.
  if (next !== lookedUp) setLookedUp(next);
  // `findParticipant` is defined outside the component, so the hook is given the same function on
  // each render.
  const lookup = useLookup(
    findParticipant,
    next,
    'Something went wrong, unable to validate the DEMAT.',
  );
  // No lookup, no data and an empty list all end in an empty name, which `canSave` rejects.
  const dpName = lookup?.data?.[0]?.dpName ?? '';
  // `entry` needs its own check: while the numbers differ, the earlier participant is kept, and
  // its name alone would leave the button enabled for an unconfirmed number.
  const canSave = hasConsent && entry === 'confirmed' && !lookup?.error && dpName !== '';

  const submit = () =>
    save(({ demat }) => saveDetails({ demat: ungroupDemat(demat), dpName }, MESSAGES));

  // The red note has room for one message, and a mismatch goes before an error of the lookup,
  // which would concern the number confirmed earlier. The green note needs a message from the
  // lookup and adds the participant's name to it.
  return (
    <>
      <FormInput
        label="Enter DEMAT"
        isSecret
        placeholder="Enter DEMAT account number"
        autoCapitalize="characters"
        mask={groupDemat}
        {...field('demat')}
      />
      <FormInput
        label="Confirm DEMAT"
        placeholder="Confirm DEMAT account number"
        autoCapitalize="characters"
        mask={groupDemat}
        {...field('confirmation')}
      >
        {!!lookup?.message && <Note color="green" text={`${lookup.message} - ${dpName}`} />}
        <Note color="red" text={entry === 'different' ? MISMATCH : lookup?.error} />
      </FormInput>
      <Touchable
        role="checkbox"
        aria-checked={hasConsent}
        onPress={() => setHasConsent(!hasConsent)}
        style={styles.consent}
      >
        <Icon
          name={hasConsent ? 'checkbox-outline' : 'checkbox-blank-outline'}
          size={22}
          color={legacyColors.secondary}
        />
        <TextComponent style={styles.consentText}>
          I confirm that the above mentioned Demat ID belongs to me, and on successful completion of
          the transaction, the bond units purchased will be transferred to the above mentioned Demat
          ID.
        </TextComponent>
      </Touchable>
      <FormButton label="Link your DEMAT" disabled={!canSave} isBusy={isSaving} onPress={submit} />
      <View style={styles.help}>
        <TextComponent role="link" onPress={CommonService.openDematHowTo} style={styles.link}>
          How do I find my DEMAT number?
        </TextComponent>
      </View>
    </>
  );
}

/**
 * `flex: 1` makes the consent text wrap beside its icon instead of running past the edge of the
 * row.
 */
const styles = StyleSheet.create({
  consent: { flexDirection: 'row', gap: Space.S5 },
  consentText: { flex: 1, fontSize: 12 },
  help: { alignItems: 'center' },
  link: { fontSize: 13, color: legacyColors.secondary },
});
