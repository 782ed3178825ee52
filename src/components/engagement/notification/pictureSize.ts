import { Image } from 'react-native';

interface PictureSize {
  width: number;
  height: number;
}

/** The natural size of a remote image. Rejects if it can't be loaded. */
export const readPictureSize = (uri: string): Promise<PictureSize> =>
  new Promise((resolve, reject) => {
    // The web only supports the callback form, and passes no error on failure.
    Image.getSize(
      uri,
      (width, height) => resolve({ width, height }),
      () => reject(new Error(`No picture at ${uri}`)),
    );
  });
