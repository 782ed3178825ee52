import { Share } from 'react-native';

export interface SharedText {
  title: string;
  message: string;
}

/** Opens the phone's sheet for handing a text to another app. Nobody waits for what comes of it. */
export function shareText({ title, message }: SharedText): void {
  Share.share({ title, message }).catch(() => {});
}
