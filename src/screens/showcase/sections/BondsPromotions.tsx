import { useState } from 'react';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { ReferralCard } from '@/components/referral/legacy/ReferralCard';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { showToast } from '@/platform/toast';
import { FdCardComponent } from '@/screens/home/legacy/FdCardComponent';
import { HighlightsCardComponent } from '@/screens/home/legacy/HighlightsCardComponent';
import { TopBannerComponent } from '@/screens/home/legacy/TopBannerComponent';
import { TrustCards } from '@/screens/home/legacy/TrustCards';
import { BondsVideoCardModal } from '@/screens/home/sections/BondsVideoCardModal';
import { useAppSelector } from '@/store/store';
import { Case } from '../Case';

const showTab = (segment: string) => showToast('success', `The tab "${segment}" opens`);

export default function BondsPromotions() {
  const [isPlaying, setPlaying] = useState(false);
  const videoId = useRemoteConfig('youtubeVideoIds')?.bonds;
  const isSignedIn = useAppSelector(({ session }) => !!session.session?.token);

  return (
    <>
      <Case name="TopBannerComponent: only after signing in">
        {isSignedIn && <TopBannerComponent />}
      </Case>
      <Case name="HighlightsCardComponent: home, unlisted shares">
        <HighlightsCardComponent />
        <HighlightsCardComponent type="stocks" />
      </Case>
      <Case name="FdCardComponent: deposits, bonds">
        <FdCardComponent type="fd" setBottomTab={showTab} />
        <FdCardComponent type="bonds" setBottomTab={showTab} />
      </Case>
      <Case name="TrustCards: loaded, loading">
        <TrustCards />
        <TrustCards fetchingFDs />
      </Case>
      <Case name="ReferralCard">
        <ReferralCard />
      </Case>
      {!!videoId && (
        <Case name="BondsVideoCardModal" inRow>
          <RegularButton size="S" label="Play the video" onPress={() => setPlaying(true)} />
          <BondsVideoCardModal
            showVideoPlayer={isPlaying}
            youtubeVideoId={videoId}
            close={() => setPlaying(false)}
          />
        </Case>
      )}
    </>
  );
}
