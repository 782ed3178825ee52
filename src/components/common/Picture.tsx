import { Image, type ImageContentFit } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

interface Props {
  uri: string | undefined;
  /** Without it, screen readers skip the image. */
  alt?: string;
  fit?: ImageContentFit;
  style?: StyleProp<ImageStyle>;
  /** Reports the image's size in pixels. */
  onLoad?(size: { width: number; height: number }): void;
}

/** A remote image, cached on the device. Renders empty space if it fails to load. */
export function Picture({ uri, alt, fit = 'contain', style, onLoad }: Props) {
  return (
    <Image
      source={uri}
      alt={alt}
      accessible={!!alt}
      contentFit={fit}
      cachePolicy="memory-disk"
      style={style}
      onLoad={onLoad && (({ source }) => onLoad(source))}
    />
  );
}
