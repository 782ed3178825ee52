import { Layer } from '../sheets/Layer';
import { VideoPlayer } from './VideoPlayer';

interface Props {
  isOpen: boolean;
  youtubeVideoId: string;
  close(): void;
}

/** A video that slides in over the whole screen. */
export function VideoModal({ isOpen, youtubeVideoId, close }: Props) {
  return (
    <Layer isOpen={isOpen} label="Video" onBack={close} animationType="slide" transparent={false}>
      <VideoPlayer youtubeVideoId={youtubeVideoId} close={close} />
    </Layer>
  );
}
