/*
 * Opens the payment sheet for two amounts, to compare the modes it offers. Each amount gets its
 * own button, sheet and visibility state, and choosing a mode closes the sheet and names that mode
 * in a toast, with no order being created.
 */
import { useState } from 'react';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { showToast } from '@/platform/toast';
import { SelectPaymentModal } from '@/screens/unlistedEquity/legacy/SelectPaymentModal';
import { formatRupees } from '@/utils/money';
import { Case } from '../Case';

/**
 * One amount on either side of the limit of 1,00,000 named in the case title. They also serve as
 * React keys, so they must differ.
 */
const AMOUNTS = [25_000, 600_000];

function SelectPayment({ amount }: { amount: number }) {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <RegularButton
        size="S"
        style="secondary"
        label={`Pay ${formatRupees(amount)}`}
        onPress={() => setIsVisible(true)}
      />
      <SelectPaymentModal
        isVisible={isVisible}
        amount={amount}
        setShowPaymentModal={setIsVisible}
        createOrder={({ paymentMode }) => {
          // Closing is up to this callback, as the sheet is controlled by isVisible.
          setIsVisible(false);
          showToast('success', `Selected mode: ${paymentMode}`);
        }}
      />
    </>
  );
}

export default function SharesPayment() {
  return (
    <Case name="SelectPaymentModal: no UPI from ₹1,00,000" inRow>
      {AMOUNTS.map((amount) => (
        <SelectPayment key={amount} amount={amount} />
      ))}
    </Case>
  );
}
