import { Share } from 'react-native';

export interface SharedText {
  title: string;
  message: string;
}

/** Opens the system share sheet and ignores the result. */
export function shareText({ title, message }: SharedText): void {
  Share.share({ title, message }).catch(() => {});
}
