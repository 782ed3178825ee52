import { Platform } from 'react-native';
import Share from 'react-native-share';

export interface SharedImage {
  /** A JPEG, as a data URI. */
  image: string;
  /** Without the extension. */
  name: string;
  message: string;
}

/**
 * Opens the share sheet with an image and a text. React Native's own `Share` can't send a file on
 * Android, and `expo-sharing` no text.
 *
 * Rejects if the user dismisses the sheet. Android may reject after a successful share too.
 */
export async function shareImage({ image, name, message }: SharedImage): Promise<void> {
  await Share.open({
    url: image,
    type: 'image/jpeg',
    // iOS takes the name as it is, Android adds the extension.
    filename: Platform.OS === 'ios' ? `${name}.jpg` : name,
    // The library's file provider serves only the internal cache.
    useInternalStorage: true,
    message,
  });
}
