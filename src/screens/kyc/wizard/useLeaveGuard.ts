import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import type { KYCStatus } from '@/constants/kyc';
import { onHardwareBack } from '@/platform/hardwareBack';
import { AnalyticsService } from '@/services/AnalyticsService';
import { showHome } from '@/services/showHome';
import { store, useAppDispatch, useAppSelector } from '@/store/store';
import { hasDocument } from '@/store/userKYC/completeness';
import { fetchKYCState } from '@/store/userKYC/operations';
import {
  goToStep,
  selectIsKYCUnknown,
  selectKYCState,
  setCurrentStep,
} from '@/store/userKYC/userKYC';
import { backAttemptEvent, isSignOut } from './leaveRules';

const NOTHING_TO_LOSE: readonly KYCStatus[] = ['IN_REVIEW', 'COMPLETED', 'SUCCESSFUL'];

/**
 * Asks before an unfinished KYC is left. Whatever tried to remove the screen, leaving is always one
 * step back; only a sign-out passes as it is.
 */
export function useLeaveGuard() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const kyc = useAppSelector(selectKYCState);
  const { kycStatus, kycMode, currentStep } = kyc;
  const isUnknown = useAppSelector(selectIsKYCUnknown);
  const [dropSheetVisible, setDropSheetVisible] = useState(false);
  // The screen's own going back raises the event that it guards.
  const leaveAllowed = useRef(false);

  /** The bank step opens at the proof again if its user has left it there. */
  async function reload() {
    await dispatch(fetchKYCState());
    if (currentStep !== 'BANK_PROOF') return;
    const isStepOpen = store.getState().userKYC.currentStep === 'BANK_VERIFICATION';
    if (isStepOpen) dispatch(goToStep({ step: 'BANK_PROOF' }));
  }

  function goBack() {
    // An abandoned edit leaves the wizard at that step, and may have undone the KYC's completeness.
    const isEditAbandoned = kycMode === 'EDIT' && currentStep !== 'SUBMIT_KYC';
    // A bank account that was refused would be called under process.
    const isProofMissing = currentStep === 'BANK_PROOF' && !hasDocument(kyc.userDocs, 'bank');
    // A file may have been replaced that the profile would still call rejected.
    const entry = kyc.steps.find(({ step }) => step === currentStep);
    const mayBeCorrected = entry?.status === 'REJECTED' && kyc.isSubmitted === false;
    if (isEditAbandoned || isProofMissing || mayBeCorrected) void reload();
    leaveAllowed.current = true;
    if (navigation.canGoBack()) navigation.goBack();
    else showHome();
    leaveAllowed.current = false;
  }

  function requestLeave() {
    if (isUnknown || NOTHING_TO_LOSE.includes(kycStatus)) return goBack();
    setDropSheetVisible(true);
    AnalyticsService.logEvent(backAttemptEvent(navigation.getState()?.routes ?? []));
  }

  function stay() {
    setDropSheetVisible(false);
    AnalyticsService.logEvent({ eventName: ANALYTICS_EVENTS.Docvault_Back_Continue.eventName });
  }

  function leave() {
    if (!navigation.isFocused()) return;
    // The address step opens again on its first page, where the user can choose DigiLocker.
    const isAddressOpen = currentStep === 'ADDRESS_DETAILS' || currentStep === 'ADDRESS_DOCUMENTS';
    if (kycStatus === 'IN_PROGRESS' && isAddressOpen) {
      dispatch(setCurrentStep('ADDRESS_VERIFICATION'));
    }
    setDropSheetVisible(false);
    AnalyticsService.logEvent({ eventName: ANALYTICS_EVENTS.Docvault_Back_Discontinue.eventName });
    goBack();
  }

  const onLeaveRequest = useEffectEvent(requestLeave);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (leaveAllowed.current || isSignOut(event.data.action)) return;
        event.preventDefault();
        onLeaveRequest();
      }),
    [navigation],
  );

  useEffect(() => {
    if (!isFocused) return;
    return onHardwareBack(() => {
      onLeaveRequest();
      return true;
    });
  }, [isFocused]);

  const isFinished = !currentStep && (kycStatus === 'COMPLETED' || kycStatus === 'SUCCESSFUL');
  useEffect(() => {
    if (isFinished && isFocused) onLeaveRequest();
  }, [isFinished, isFocused]);

  return { dropSheetVisible, requestLeave, stay, leave };
}
