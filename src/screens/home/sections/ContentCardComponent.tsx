import { TutorialCard } from '@/components/common/media/TutorialCard';
import type { TutorialVideo } from '@/components/common/media/TutorialCardItem';
import { useAppSelector } from '@/store/store';
import { listOf, recordOf, textOf } from '@/utils/readers';
import { HomeSection } from './HomeSection';
import { SectionHeading } from './SectionHeading';

function toVideo(entry: unknown): TutorialVideo {
  const { title, videoId, iconUrl } = recordOf(entry);
  return { title: textOf(title), videoId: textOf(videoId), iconUrl: textOf(iconUrl) };
}

/** Short films about investing, which remote configuration names. */
export function ContentCardComponent({ isHomePageLoading }: { isHomePageLoading: boolean }) {
  const videos = useAppSelector(
    ({ appData }) => recordOf(appData.appData?.testYoutubeVideoIds).unlistedVideos,
  );
  return (
    <HomeSection isLoading={isHomePageLoading} height={100}>
      <SectionHeading title="All you need to know" />
      <TutorialCard videos={listOf(videos).map(toVideo)} />
    </HomeSection>
  );
}
