import { Image, type ImageContentFit } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

interface Props {
  uri: string | undefined;
  /** Without it, screen readers skip the image. */
  alt?: string;
  fit?: ImageContentFit;
  /** Its place in the download queue. */
  priority?: 'low' | 'normal' | 'high';
  /** Draws the image's shape in this one colour. */
  tint?: string;
  style?: StyleProp<ImageStyle>;
  /** Reports the image's size in pixels. */
  onLoad?(size: { width: number; height: number }): void;
}

/** A remote image, cached on the device. Renders empty space if it fails to load. */
export function Picture({ uri, alt, fit = 'contain', priority, tint, style, onLoad }: Props) {
  return (
    <Image
      source={uri}
      // Not `alt`, which never reaches the browser's image. Without a text, it would get its file's name.
      accessibilityLabel={alt ?? ''}
      accessible={!!alt}
      aria-hidden={!alt}
      contentFit={fit}
      priority={priority}
      tintColor={tint}
      cachePolicy="memory-disk"
      style={style}
      onLoad={onLoad && (({ source }) => onLoad(source))}
    />
  );
}
