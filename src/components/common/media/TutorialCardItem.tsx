import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { logPress, type PressEvent } from '../pressEvent';
import { VideoCard } from './VideoCard';

/** Without an `eventName`, opening the video logs the generic video event. */
export interface TutorialVideo extends PressEvent {
  title?: string;
  /** A YouTube video ID. */
  videoId?: string;
  iconUrl?: string;
}

/** A video card that logs an analytics event when opened. */
export function TutorialCardItem({ eventName = '', eventData, ...video }: TutorialVideo) {
  const { title = '', videoId = '' } = video;
  const logOpen = () =>
    logPress(
      eventName
        ? { eventName, eventData }
        : { eventName: ANALYTICS_EVENTS.Home_Video.eventName, eventData: { title, videoId } },
    );
  return <VideoCard {...video} onOpen={logOpen} />;
}
