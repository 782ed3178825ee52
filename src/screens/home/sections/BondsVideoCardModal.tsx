/*
 * Passes its props on to the shared `VideoModal`; whether it is open is up to the parent, which
 * has to update `showVideoPlayer` in `close`.
 */
import { VideoModal } from '@/components/common/media/VideoModal';

interface Props {
  showVideoPlayer: boolean;
  youtubeVideoId: string;
  close(): void;
}

export function BondsVideoCardModal({ showVideoPlayer, youtubeVideoId, close }: Props) {
  return <VideoModal isOpen={showVideoPlayer} youtubeVideoId={youtubeVideoId} close={close} />;
}
