export { DashedDivider } from '@/components/kyc/DashedDivider';
export { ProfileHeader } from '@/components/kyc/ProfileHeader';
export { KycBannerText } from '@/screens/profile/KycBannerText';
export { KycStepView } from '@/screens/profile/KycStepView';
export { LabeledText } from '@/screens/profile/LabeledText';
export { KycDocModal } from '@/screens/profile/legacy/KycDocModal';
export { ProfileSkeletonLoader } from '@/screens/profile/ProfileSkeletonLoader';
