import { listOf, recordOf, textOf } from '@/utils/readers';

/** A list of videos as remote configuration holds it. */
export const readVideos = (configured: unknown) =>
  listOf(configured).map((entry) => {
    const { title, videoId, iconUrl } = recordOf(entry);
    return { title: textOf(title), videoId: textOf(videoId), iconUrl: textOf(iconUrl) };
  });
