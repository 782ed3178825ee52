import { View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { useRequest } from '@/hooks/useRequest';
import { readPictureSize } from './pictureSize';

/** An image at its natural size, scaled down to fit its container's width. */
export function AutoSizeImage({ uri }: { uri: string }) {
  const { data: size } = useRequest(readPictureSize, [uri]);
  if (!size) return null;
  const { width, height } = size;
  return (
    // Phones would take the picture's height from its width before the maximum.
    <View style={{ width, maxWidth: '100%' }}>
      <Picture uri={uri} style={{ width: '100%', aspectRatio: width / height }} />
    </View>
  );
}
