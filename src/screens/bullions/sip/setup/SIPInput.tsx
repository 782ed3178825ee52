import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BullionSubscriptionPlan } from '@/api/bullionRecords';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { DashLine } from '@/components/common/text/DashLine';
import { selectActiveProduct } from '@/store/bullions/selectors';
import { useAppSelector } from '@/store/store';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { FormFooter } from '../../parts/FormFooter';
import { SIPDateSelector } from '../dates/SIPDateSelector';
import { defaultStartDate, firstInstalmentNote, upcomingDate } from '../dates/startDate';
import type { SipMode } from '../sipMode';
import { AmountInput } from './AmountInput';
import type { NewSip } from './newSip';
import { amountError, sipLimits } from './sipAmount';

interface Props {
  plan: BullionSubscriptionPlan | undefined;
  mode: SipMode;
  /** For a SIP that is being changed. */
  edit?: boolean;
  onNext(sip: NewSip): void;
}

const FIRST_AMOUNT = '500';

/** How much to invest, and on which days. */
export function SIPInput({ plan, mode, edit = false, onNext }: Props) {
  const product = useAppSelector(selectActiveProduct);
  const isValidated = useAppSelector(({ bullions }) => bullions.kycStatus.is_validated === true);
  const [amount, setAmount] = useState(FIRST_AMOUNT);
  const [chosenDates, setChosenDates] = useState<Partial<Record<SipMode, string>>>({});

  const limits = sipLimits(plan, isValidated);
  const error = amountError(amount, limits);
  const startDate = chosenDates[mode] ?? defaultStartDate(mode);
  const planData = { planId: plan?.plan_id ?? '', planName: plan?.plan_name ?? '' };

  return (
    <View style={styles.form}>
      <AmountInput
        value={amount}
        min={limits.min}
        error={error}
        edit={edit}
        eventData={{ ...product, ...planData }}
        onChange={setAmount}
      />
      <DashLine containerStyle={styles.line} />
      <SIPDateSelector
        mode={mode}
        edit={edit}
        selectedDate={startDate}
        onDateSelect={(date) => setChosenDates({ ...chosenDates, [mode]: date })}
      />
      <FormFooter style={styles.footer}>
        {!edit && (
          <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid" style={styles.note}>
            {firstInstalmentNote(mode, startDate)}
          </Text>
        )}
        <RegularButton
          size="M"
          label={edit ? 'Update SIP' : 'Next'}
          disabled={error !== ''}
          onPress={() =>
            onNext({
              ...product,
              ...planData,
              mode,
              amount: Number(amount),
              startDate: startDate && upcomingDate(mode, startDate),
            })
          }
        />
      </FormFooter>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: Space.S8, padding: Space.S7 },
  line: { flex: 0 },
  footer: { gap: Space.S6 },
  note: { textAlign: 'center' },
});
