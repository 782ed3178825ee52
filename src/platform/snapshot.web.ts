import type { RefObject } from 'react';
import type { View } from 'react-native';

const EMPTY_IMAGE = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

export async function captureView(view: RefObject<View | null>): Promise<string> {
  const { toJpeg } = await import('html-to-image');
  return toJpeg(view.current as unknown as HTMLElement, {
    quality: 0.9,
    pixelRatio: 2,
    // Without it, an image that can't be loaded fails the capture.
    imagePlaceholder: EMPTY_IMAGE,
    // The copy is drawn without its surroundings, so it must not keep its place off the screen.
    style: { position: 'static', margin: '0' },
  });
}
