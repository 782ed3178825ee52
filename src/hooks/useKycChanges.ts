import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { isUnapproved, type UserStateName } from '@/constants/userStates';
import { useAppSelector } from '@/store/store';

interface Callbacks {
  /** Not called for a status that was there from the start: the first load has seen it. */
  onApproval(): void;
  /** The page is shown again to a user who may have submitted the KYC, which no status tells. */
  onReturn(): void;
}

/** Tells a product page when the user's state that it has loaded may be outdated. */
export function useKycChanges(userState: UserStateName | '', { onApproval, onReturn }: Callbacks) {
  const navigation = useNavigation();
  const kycStatus = useAppSelector(({ userKYC }) => userKYC.kycStatus);
  const lastStatus = useRef(kycStatus);

  // The status also changes when it is first loaded, which is no news to a page with a state.
  const onApproved = useEffectEvent(() => {
    const isInReview = userState === 'PENDING' && kycStatus === 'COMPLETED';
    if ((isUnapproved(userState) && !isInReview) || userState === '') onApproval();
  });
  useEffect(() => {
    if (kycStatus === lastStatus.current) return;
    lastStatus.current = kycStatus;
    if (kycStatus === 'SUCCESSFUL' || kycStatus === 'COMPLETED') onApproved();
  }, [kycStatus]);

  const onFocus = useEffectEvent(() => {
    if (isUnapproved(userState)) onReturn();
  });
  useEffect(() => navigation.addListener('focus', () => onFocus()), [navigation]);
}
