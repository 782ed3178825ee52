import { Image } from 'react-native';

interface PictureSize {
  width: number;
  height: number;
}

/** The natural size of a remote picture. Fails when it can't be loaded. */
export const readPictureSize = (uri: string): Promise<PictureSize> =>
  new Promise((resolve, reject) => {
    // Browsers know only the form with callbacks, and give no reason for a failure.
    Image.getSize(
      uri,
      (width, height) => resolve({ width, height }),
      () => reject(new Error(`No picture at ${uri}`)),
    );
  });
