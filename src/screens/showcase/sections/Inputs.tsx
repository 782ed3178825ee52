import { useState } from 'react';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { AnimatedErrorText } from '@/components/common/inputs/AnimatedErrorText';
import { LabeledBorderInput } from '@/components/common/inputs/LabeledBorderInput';
import { LabeledDateInput } from '@/components/common/inputs/LabeledDateInput';
import { SimpleInputBase } from '@/components/common/inputs/SimpleInputBase';
import { LabeledInput } from '@/components/common/legacy/LabeledInput';
import { Svg } from '@/components/common/Svg';
import { IFSC_CODE_REGEX } from '@/constants/patterns';
import { useForm } from '@/hooks/useForm';
import { showToast } from '@/platform/toast';
import { GlobalColors } from '@/theme/tokens';
import { upperAlphanumeric } from '@/utils/masks';
import { Case } from '../Case';

const STATES = ['default', 'info', 'primary', 'error', 'success', 'warning'] as const;
const CALENDAR = <Svg icon="calendar" size={20} stroke={GlobalColors['slate-gray'][300]} />;
const BANK = { bank: 'State Bank of India', branch: 'Bandra Kurla Complex, Mumbai' };

function PinCode() {
  const [pinCode, setPinCode] = useState('');
  const isWrong = pinCode !== '' && !/^\d{6}$/.test(pinCode);
  return (
    <SimpleInputBase
      aria-label="PIN code"
      placeholder="Enter your PIN code"
      keyboardType="number-pad"
      maxLength={6}
      value={pinCode}
      setValue={setPinCode}
      error={isWrong ? 'A PIN code has six digits' : ''}
    />
  );
}

function KycForm() {
  const { values, errors, field, setValue, submit } = useForm({
    initialValues: { name: '', birthday: '', ifsc: '' },
    validate: ({ name, birthday, ifsc }) => ({
      name: !name.trim() && 'Enter your name as on your PAN card',
      birthday: !birthday && 'Choose your date of birth',
      ifsc: !IFSC_CODE_REGEX.test(ifsc) && 'Enter a valid IFSC code',
    }),
    onSubmit: () => showToast('success', 'All fields are valid'),
  });
  return (
    <>
      <LabeledBorderInput
        label="Full name (as on your PAN card)"
        placeholder="Enter your full name"
        autoCapitalize="words"
        {...field('name')}
      />
      <LabeledDateInput
        label="Date of Birth"
        value={values.birthday}
        hasValue={values.birthday !== ''}
        onPress={() => setValue('birthday', values.birthday ? '' : '24/08/1991')}
        rightIcon={CALENDAR}
        error={errors.birthday}
      />
      <LabeledBorderInput
        label="IFSC Code"
        placeholder="Enter IFSC code"
        autoCapitalize="characters"
        maxLength={11}
        mask={upperAlphanumeric}
        {...field('ifsc')}
        success={IFSC_CODE_REGEX.test(values.ifsc)}
        bankDetails={BANK}
      />
      <RegularButton size="M" label="Check" onPress={submit} />
    </>
  );
}

function LegacyInput() {
  const [email, setEmail] = useState('');
  return <LabeledInput label="E-mail address" value={email} onChangeText={setEmail} width={300} />;
}

export default function Inputs() {
  return (
    <>
      <Case name="SimpleInputBase: typing, with an error of its own">
        <PinCode />
      </Case>
      <Case name="SimpleInputBase: a box that opens something">
        <SimpleInputBase
          label="Employment type"
          isMandatory
          editable={false}
          placeholder="Select an option"
          leadIcon="briefcase-01"
          actionIcon="chevron-down"
          inputCallback={() => showToast('success', 'Pressed')}
        />
        <SimpleInputBase
          label="Payment date *"
          editable={false}
          value="5th of every month"
          actionIcon="calendar"
        />
      </Case>
      <Case name="SimpleInputBase: states, secret">
        {STATES.map((state) => (
          <SimpleInputBase key={state} aria-label={state} value={state} state={state} />
        ))}
        <SimpleInputBase label="Password" isSecret value="secret" leadIcon="lock-01" />
      </Case>
      <Case name="LabeledBorderInput, LabeledDateInput: a form">
        <KycForm />
      </Case>
      <Case name="LabeledBorderInput: read-only, disabled, many lines">
        <LabeledBorderInput
          label="Branch"
          isRequired={false}
          editable={false}
          value="Ground Floor, Voltas House, Dr. Babasaheb Ambedkar Road, Chinchpokli, Mumbai"
        />
        <LabeledBorderInput label="Bank name" disabled value="State Bank of India" />
        <LabeledBorderInput
          label="Address"
          multiline
          defaultValue={'12, Palm Grove\nHill Road, Bandra West\nMumbai 400050'}
        />
      </Case>
      <Case name="LabeledDateInput: disabled">
        <LabeledDateInput label="Date of Birth" disabled rightIcon={CALENDAR} />
      </Case>
      <Case name="AnimatedErrorText: long">
        <AnimatedErrorText error="The name on your PAN card differs from the name that your bank has on record for this account" />
      </Case>
      <Case name="LabeledInput: empty, filled, with an error">
        <LegacyInput />
        <LabeledInput label="Name" value="Asha Rao" error="Enter the name on your PAN card" />
      </Case>
    </>
  );
}
