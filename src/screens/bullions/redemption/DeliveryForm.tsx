import { useState } from 'react';
import { PIN_CODE } from '@/constants/patterns';
import { useStepBack } from '@/hooks/useStepBack';
import { selectActiveProduct } from '@/store/bullions/selectors';
import { useAppSelector } from '@/store/store';
import { PinCodeInput } from './PinCodeInput';
import { RedemptionInputCard } from './RedemptionInputCard';
import { StepForm } from './StepForm';
import { useSaleEntry, useSaleInput } from './useSaleEntry';

/** Where gold or silver is to be delivered, and how much. The partner takes no such orders yet. */
export function DeliveryForm() {
  const metal = useAppSelector(selectActiveProduct).productName.toLowerCase();
  const [step, setStep] = useState<'pincode' | 'input'>('pincode');
  const [pinCode, setPinCode] = useState('');
  const entry = useSaleEntry(useSaleInput(), step === 'input');
  useStepBack(step === 'input', () => setStep('pincode'));

  if (step === 'pincode') {
    return (
      <StepForm
        title="Enter your PIN code"
        footerTitle="Check if your area is serviceable for delivery"
        submitButtonName="Check"
        isValid={PIN_CODE.test(pinCode)}
        onNext={() => setStep('input')}
      >
        <PinCodeInput value={pinCode} onChange={setPinCode} />
      </StepForm>
    );
  }
  return (
    <StepForm
      title={`Get ${metal} delivery`}
      footerTitle={`Get physical ${metal} delivered to your doorstep`}
      submitButtonName="Next"
      isValid={false}
      tag="Coming Soon"
    >
      <RedemptionInputCard mode="redeem" entry={entry} />
    </StepForm>
  );
}
