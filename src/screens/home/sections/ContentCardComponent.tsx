import { readVideos } from '@/components/common/media/readVideos';
import { TutorialCard } from '@/components/common/media/TutorialCard';
import { useAppSelector } from '@/store/store';
import { recordOf } from '@/utils/readers';
import { HomeSection } from './HomeSection';
import { SectionHeading } from './SectionHeading';

/** Short films about investing, which remote configuration names. */
export function ContentCardComponent({ isHomePageLoading }: { isHomePageLoading: boolean }) {
  const videos = useAppSelector(
    ({ appData }) => recordOf(appData.appData?.testYoutubeVideoIds).unlistedVideos,
  );
  return (
    <HomeSection isLoading={isHomePageLoading} height={100}>
      <SectionHeading title="All you need to know" />
      <TutorialCard videos={readVideos(videos)} />
    </HomeSection>
  );
}
