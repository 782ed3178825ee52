interface Props {
  showVideoPlayer: boolean;
  youtubeVideoId: string;
  close(): void;
}

export function BondsVideoCardModal(_: Props) {
  return null;
}
