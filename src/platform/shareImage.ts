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
 * Opens the share sheet with an image and a text. Rejects if the user dismisses it. React Native's
 * own `Share` can't send a file on Android, and `expo-sharing` no text.
 */
export async function shareImage({ image, name, message }: SharedImage): Promise<void> {
  await Share.open({
    url: image,
    type: 'image/jpeg',
    // iOS takes the name as it is, Android adds the extension.
    filename: Platform.OS === 'ios' ? `${name}.jpg` : name,
    // Other apps may read the file from the internal cache only.
    useInternalStorage: true,
    message,
    failOnCancel: true,
  });
}
