import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '../Touchable';
import { VideoModal } from './VideoModal';

interface Props {
  /** A YouTube video ID. Without it, nothing opens. */
  videoId?: string;
  style?: StyleProp<ViewStyle>;
  onOpen?(): void;
  children: ReactNode;
}

/** A card that opens a video. */
export function VideoTouchable({ videoId = '', style, onOpen, children }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    setIsOpen(true);
    onOpen?.();
  };
  return (
    <>
      <Touchable onPress={open} style={style}>
        {children}
      </Touchable>
      {videoId !== '' && (
        <VideoModal isOpen={isOpen} youtubeVideoId={videoId} close={() => setIsOpen(false)} />
      )}
    </>
  );
}
