import type { Ref } from 'react';
import type { View } from 'react-native';
import type { ThirdPartyData } from '@/api/userRecords';

interface Props {
  /** Absent until loaded. */
  userDetails?: ThirdPartyData;
  currentUpiId: string;
  userApproved: boolean;
  isOnlineMode: boolean;
  onNext(details: { upiId: string }): void;
  setCurrentStep(step: 1): void;
  scrollToTop(): void;
  scrollToNameRef(): void;
  fullNameRef: Ref<View>;
}

export function KycFormComponent(_props: Props) {
  return null;
}
