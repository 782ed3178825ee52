import { Picture } from '@/components/common/Picture';
import { useRequest } from '@/hooks/useRequest';
import { readPictureSize } from './pictureSize';

/** An image at its natural size, scaled down to fit its container's width. */
export function AutoSizeImage({ uri }: { uri: string }) {
  const { data: size } = useRequest(readPictureSize, [uri]);
  if (!size) return null;
  const { width, height } = size;
  return <Picture uri={uri} style={{ width, maxWidth: '100%', aspectRatio: width / height }} />;
}
