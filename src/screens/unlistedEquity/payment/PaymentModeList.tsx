/*
 * Narrows the configured modes to those that can take the amount and passes them on as radio
 * options; the selection stays with the caller.
 */
import type { UnlistedPaymentType } from '@/api/unlistedRecords';
import { PaymentModeRadios } from '@/components/common/payment/PaymentModeRadios';
import type { PaymentModeOption } from '@/store/appData';
import { modesForAmount } from './paymentModes';

interface Props {
  /** Those that are disabled, or can't take the amount, are left out. */
  modes: readonly PaymentModeOption[];
  amount: number;
  selected: UnlistedPaymentType;
  onSelect(mode: UnlistedPaymentType): void;
}

/**
 * A note appears from its limit upwards: with a limit of 500 it is hidden at 499 and shown at 500.
 * Without a limit, 0 applies.
 */
export function PaymentModeList({ modes, amount, selected, onSelect }: Props) {
  const options = modesForAmount(modes, amount).map(
    ({ value, label = '--', note, amountLimitForNote = 0 }) => ({
      value,
      label,
      note: amount >= amountLimitForNote ? note : undefined,
    }),
  );
  return <PaymentModeRadios options={options} selected={selected} onSelect={onSelect} />;
}
