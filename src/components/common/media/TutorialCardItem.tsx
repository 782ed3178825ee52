import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { logPress, type PressEvent } from '../pressEvent';
import { VideoCard } from './VideoCard';

/** Without an `eventName` of its own, opening the video is told as any other. */
export interface TutorialVideo extends PressEvent {
  title?: string;
  /** Of YouTube. */
  videoId?: string;
  iconUrl?: string;
}

/** A video that tells when it is opened. */
export function TutorialCardItem({ eventName = '', eventData, ...video }: TutorialVideo) {
  const { title = '', videoId = '' } = video;
  const tell = () =>
    logPress(
      eventName
        ? { eventName, eventData }
        : { eventName: ANALYTICS_EVENTS.Home_Video.eventName, eventData: { title, videoId } },
    );
  return <VideoCard {...video} onOpen={tell} />;
}
