/*
 * Lays out the applicant step of a bid and connects its fields to useApplicantForm. The hook
 * supplies the values, errors, locks and progress flags; typed text goes back through setValue,
 * and the Next button calls submitKycForm. The component itself keeps just the open state of the
 * list of UPI apps. While the form is busy the fields are disabled, so the text can't change under
 * a running submission.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ThirdPartyData } from '@/api/userRecords';
import { IPO_UPI_HANDLES } from '@/constants/upiHandles';
import { platformName } from '@/platform/platformName';
import { Space } from '@/theme/tokens';
import { BidButton } from '../BidButton';
import { StepHeader } from '../StepHeader';
import { DEMAT_LENGTH, PAN_LENGTH, type TypedDetails } from './applicantRules';
import { KycFormField } from './KycFormField';
import { UpiField } from './UpiField';
import { UpiListModal } from './UpiListModal';
import { useApplicantForm } from './useApplicantForm';

interface Props {
  /** Absent until loaded. */
  userDetails?: ThirdPartyData;
  currentUpiId: string;
  /**
   * Goes to the hook together with onType, so what has been typed can be held by the parent.
   */
  typed: TypedDetails;
  onType(change: TypedDetails): void;
  userApproved: boolean;
  /**
   * If false, the UPI field is left out, but onNext still receives a UPI id.
   */
  isOnlineMode: boolean;
  onNext(details: { upiId: string }): void;
  /**
   * The back arrow calls this with 1, the slot of "Select Series".
   */
  setCurrentStep(step: 1): void;
  scrollToTop(): void;
  scrollToNameRef(): void;
  /**
   * Attached to the box of the PAN field, not to that of the name.
   */
  fullNameRef: Ref<View>;
}

/**
 * Shown under the name while isNameNew is set, because a name that the user hasn't seen yet isn't
 * saved by the press of Next that was waiting for it.
 */
const NEW_NAME = 'This is the name on this PAN. Please check it and press Next.';

/** The second step of a bid: the applicant's PAN, name, demat number and UPI id. */
export function KycFormComponent({
  setCurrentStep,
  scrollToTop,
  scrollToNameRef,
  fullNameRef,
  ...options
}: Props) {
  // The props not named above go to the hook unchanged. scrollToTop is taken out and passed on
  // again because the UPI field needs it as well.
  const { values, setValue, errors, locked, isBusy, ...form } = useApplicantForm({
    ...options,
    scrollToTop,
  });
  const [showUpiList, setShowUpiList] = useState(false);

  // Both demat fields share one lock and one error. The error, the spinner and the participant's
  // name appear under the second field, where the user finishes entering the number.
  return (
    <View style={styles.form}>
      <StepHeader title="Enter Details" onBack={() => setCurrentStep(1)} />
      <KycFormField
        type="pan"
        label="PAN Number"
        boxRef={fullNameRef}
        value={values.pan}
        setValue={(text) => setValue('pan', text)}
        error={errors.pan}
        disabled={locked.pan || isBusy}
        isChecking={form.isCheckingPan}
        maxLength={PAN_LENGTH}
        keyboardType={platformName === 'android' ? 'visible-password' : 'default'}
      />
      <KycFormField
        type="name"
        label="Full Name"
        value={values.name}
        setValue={(text) => setValue('name', text)}
        error={errors.name}
        successMessage={form.isNameNew ? NEW_NAME : undefined}
        disabled={locked.name || isBusy}
      />
      <KycFormField
        type="demat"
        label="Demat Number"
        value={values.demat}
        setValue={(text) => setValue('demat', text)}
        disabled={locked.demat || isBusy}
        maxLength={DEMAT_LENGTH}
      />
      <KycFormField
        type="demat1"
        label="Re-enter Demat Number"
        value={values.demat1}
        setValue={(text) => setValue('demat1', text)}
        error={errors.demat}
        successMessage={form.dpName}
        disabled={locked.demat || isBusy}
        isChecking={form.isCheckingDemat}
        maxLength={DEMAT_LENGTH}
      />
      {options.isOnlineMode && (
        <UpiField
          value={values.upiLocalPart}
          setValue={(text) => setValue('upiLocalPart', text)}
          error={errors.upiId}
          disabled={isBusy}
          upiHandle={form.upiHandle}
          upiHandles={IPO_UPI_HANDLES}
          setUpiHandle={(handle) => setValue('upiHandle', handle)}
          openUpiListModal={() => setShowUpiList(true)}
          scrollToTop={scrollToTop}
          scrollToNameRef={scrollToNameRef}
        />
      )}
      <BidButton label="Next" isBusy={isBusy} onPress={form.submitKycForm} />
      <UpiListModal
        showModal={showUpiList}
        closeModal={() => setShowUpiList(false)}
        upiHandles={IPO_UPI_HANDLES}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: Space.S6, paddingHorizontal: Space.S4 },
});
