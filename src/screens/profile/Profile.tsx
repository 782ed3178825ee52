import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Screen } from '@/components/common/Screen';
import { FailedView } from '@/components/common/StateViews';
import { SuccessModal } from '@/components/kyc/SuccessModal';
import { SUBMITTED } from '@/components/kyc/sendForApproval';
import { useRequest } from '@/hooks/useRequest';
import { isWizardOpen, reloadKycState } from '@/services/reloadKycState';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsKYCUnknown, selectKYCState, updateKYCMode } from '@/store/userKYC/userKYC';
import { GlobalColors } from '@/theme/tokens';
import { ProfilePage } from './ProfilePage';
import { ProfileSkeletonLoader } from './ProfileSkeletonLoader';
import { useSubmission } from './useSubmission';

/** The user's details and KYC progress. From here the KYC is started, corrected and submitted. */
export function Profile() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { loading, kycMode } = useAppSelector(selectKYCState);
  const isUnknown = useAppSelector(selectIsKYCUnknown);
  const { isLoading, reload } = useRequest(reloadKycState);
  const { stage, submit, close } = useSubmission();

  useEffect(() => {
    // `isFocused` can lag behind a navigation: the mode just set for the wizard has to stay.
    if (!kycMode || !isFocused || !navigation.isFocused()) return;
    if (!isWizardOpen()) dispatch(updateKYCMode(null));
  }, [kycMode, isFocused, navigation, dispatch]);

  function renderContent() {
    if (loading || isLoading || stage === 'reloading') return <ProfileSkeletonLoader />;
    if (isUnknown) {
      return <FailedView onRetry={reload} onBack={() => navigation.goBack()} />;
    }
    return (
      <>
        <ProfilePage isBusy={stage === 'sending'} onSubmit={submit} />
        <SuccessModal
          modalVisible={stage === 'confirming'}
          text={SUBMITTED}
          duration={2500}
          requestClose={close}
        />
      </>
    );
  }

  return (
    <Screen scrolls={false} background={GlobalColors.white}>
      {renderContent()}
    </Screen>
  );
}
