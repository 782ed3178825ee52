import { useState } from 'react';
import type { ReferralBanner } from '@/api/ReferralService';
import type { KivoTarget } from '@/components/bonds/kivo/kivoModal';
import { LazyOverlay, lazyCode } from '@/components/common/LazyView';
import type { TabName } from '@/constants/tabNames';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { showToast } from '@/platform/toast';

const VIDEO_SHEET = lazyCode(
  async () => (await import('./sections/BondsVideoCardModal')).BondsVideoCardModal,
);
const REFERRAL_POP_UP = lazyCode(
  async () => (await import('@/components/referral/BannerModalComponent')).BannerModalComponent,
);
const HAND_OFF_SHEET = lazyCode(
  async () => (await import('@/components/bonds/kivo/KivoMigratingModal')).KivoMigratingModal,
);

interface Props {
  segment: TabName;
  referralBannerData?: ReferralBanner;
  /** The hand-off sheet is shown while this is set. */
  kivoTarget?: KivoTarget;
  closeHandOff(): void;
}

/** The bonds video, the referral pop-up and the hand-off to the sister platform. */
export function BondOverlays({ segment, referralBannerData, kivoTarget, closeHandOff }: Props) {
  const youtubeVideoId = useRemoteConfig('youtubeVideoIds')?.bonds;
  const [showVideoPlayer, setShowVideoPlayer] = useState(false); // no control opens it at present

  const abandonHandOff = () => {
    closeHandOff();
    showToast('error', 'Something went wrong');
  };

  return (
    <>
      {showVideoPlayer && !!youtubeVideoId && (
        <LazyOverlay
          code={VIDEO_SHEET}
          props={{ showVideoPlayer, youtubeVideoId, close: () => setShowVideoPlayer(false) }}
        />
      )}
      {segment === 'bonds' && referralBannerData?.show === true && (
        <LazyOverlay code={REFERRAL_POP_UP} props={{ referralBannerData }} />
      )}
      {kivoTarget && (
        <LazyOverlay
          code={HAND_OFF_SHEET}
          props={{
            kivoType: kivoTarget.type,
            kivoAssetCode: kivoTarget.assetCode,
            modalVisible: true,
            setModalVisible: (isVisible) => isVisible || closeHandOff(),
          }}
          onFailure={abandonHandOff}
        />
      )}
    </>
  );
}
