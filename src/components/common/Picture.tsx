import { Image, type ImageContentFit } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

interface Props {
  uri: string | undefined;
  /** What the picture tells. Without it screen readers pass over the picture. */
  alt?: string;
  fit?: ImageContentFit;
  style?: StyleProp<ImageStyle>;
}

/** A remote picture, kept on the device. One that can't be fetched leaves its place empty. */
export function Picture({ uri, alt, fit = 'contain', style }: Props) {
  return (
    <Image
      source={uri}
      alt={alt}
      accessible={!!alt}
      contentFit={fit}
      cachePolicy="memory-disk"
      style={style}
    />
  );
}
