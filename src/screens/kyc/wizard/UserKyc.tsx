import { type ComponentType, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { PageScroll, type PageScrollHandle } from '@/components/common/lists/PageScroll';
import { Screen } from '@/components/common/Screen';
import { FailedView } from '@/components/common/StateViews';
import { Touchable } from '@/components/common/Touchable';
import { EncryptionNote } from '@/components/kyc/EncryptionNote';
import type { KYCStepKey } from '@/constants/kyc';
import { scaleWidth } from '@/constants/metrics';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { openLink } from '@/platform/links';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { fetchKYCState } from '@/store/userKYC/operations';
import { waitForSave } from '@/store/userKYC/refresh';
import { selectIsKYCUnknown, selectKYCState } from '@/store/userKYC/userKYC';
import { GlobalColors, Space } from '@/theme/tokens';
import { KycLogo } from '../KycLogo';
import { AddressDetails } from '../steps/addressDetails/AddressDetails';
import { AddressDocuments } from '../steps/addressDocuments/AddressDocuments';
import { AddressProofView } from '../steps/addressProof/AddressProofView';
import { BankAccountVerify } from '../steps/bank/BankAccountVerify';
import { BankAccountManual } from '../steps/bankProof/BankAccountManual';
import { BasicDetails } from '../steps/basic/BasicDetails';
import { LinkDemat } from '../steps/demat/LinkDemat';
import { UserDetailsView } from '../steps/pan/UserDetailsView';
import type { StepProps } from '../steps/step';
import { SubmitKYC } from '../steps/submit/SubmitKYC';
import { KycDropModal } from './KycDropModal';
import { KycScreensView } from './KycScreensView';
import { useLeaveGuard } from './useLeaveGuard';

const STEP_VIEWS: Record<KYCStepKey, ComponentType<StepProps>> = {
  PAN_VERIFICATION: UserDetailsView,
  BASIC_DETAILS: BasicDetails,
  ADDRESS_VERIFICATION: AddressProofView,
  ADDRESS_DETAILS: AddressDetails,
  ADDRESS_DOCUMENTS: AddressDocuments,
  BANK_VERIFICATION: BankAccountVerify,
  BANK_PROOF: BankAccountManual,
  LINK_DEMAT: LinkDemat,
  SUBMIT_KYC: SubmitKYC,
};

/** The KYC wizard. It shows the store's current step; each step saves and moves on by itself. */
export function UserKyc() {
  const { steps, currentStep, loading, isOutdated } = useAppSelector(selectKYCState);
  const dispatch = useAppDispatch();
  const isUnknown = useAppSelector(selectIsKYCUnknown);
  const contactSupport = useRemoteConfig('appConf')?.contactSupport;
  const { dropSheetVisible, requestLeave, stay, leave } = useLeaveGuard();

  // A link may open the wizard long before home loads the KYC.
  useEffect(() => {
    if (isOutdated) dispatch(fetchKYCState());
  }, [isOutdated, dispatch]);

  useEffect(() => {
    void dispatch(waitForSave());
  }, [dispatch]);

  const page = useRef<PageScrollHandle>(null);
  useEffect(() => {
    if (currentStep) page.current?.scrollTo({ y: 0, animated: false });
  }, [currentStep]);

  const callSupport = () => {
    if (contactSupport) void openLink(contactSupport);
  };

  const entry = steps.find(({ step }) => step === currentStep);
  const Step = entry && STEP_VIEWS[entry.step];
  return (
    <Screen scrolls={false} background={GlobalColors.white}>
      <PageScroll
        ref={page}
        bottomOffset={Space.S14}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <View style={styles.header}>
          <KycLogo />
          <Touchable aria-label="Close KYC" hitSlop={12} onPress={requestLeave}>
            <Icon name="close" size={24} color={GlobalColors['slate-gray'][900]} />
          </Touchable>
        </View>
        {isUnknown ? (
          <FailedView onRetry={() => dispatch(fetchKYCState())} />
        ) : (
          <KycScreensView currentStep={entry} isLoading={loading}>
            {entry && Step && <Step status={entry.status} remarks={entry.rejectionDetails} />}
          </KycScreensView>
        )}
        <View style={styles.note}>
          <EncryptionNote />
        </View>
      </PageScroll>
      <KycDropModal
        visible={dropSheetVisible}
        onCancel={stay}
        onConfirm={leave}
        callSupport={callSupport}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: scaleWidth(16) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Space.S6,
  },
  note: { paddingVertical: Space.S9 },
});
