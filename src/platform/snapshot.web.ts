import type { RefObject } from 'react';
import type { View } from 'react-native';

export async function captureView(view: RefObject<View | null>): Promise<string> {
  const { toJpeg } = await import('html-to-image');
  return toJpeg(view.current as unknown as HTMLElement, {
    quality: 0.9,
    pixelRatio: 2,
    // The copy is drawn without its surroundings, so it must not keep its place off the screen.
    style: { position: 'static', margin: '0' },
  });
}
