import type { ReferralBanner } from '@/api/ReferralService';

interface Props {
  referralBannerData?: ReferralBanner;
}

export function BannerModalComponent(_: Props) {
  return null;
}
