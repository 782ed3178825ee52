/*
 * Draws the banner in layers: a background color, then a pattern picture, then the top picture,
 * each left out when its value is empty. The pattern is positioned absolutely, so only the top
 * picture and the padding give the banner its height.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { scaleHeight } from '@/constants/metrics';
import { useRequest } from '@/hooks/useRequest';
import { Space } from '@/theme/tokens';
import { readPictureSize } from './pictureSize';

interface Props {
  topImage?: string;
  headerBackgroundColor?: string;
  headerBackgroundImage?: string;
}

/** The banner at the top of a notification. Shrinks to its padding without a top image. */
export function Header({
  topImage = '',
  headerBackgroundColor = '',
  headerBackgroundImage = '',
}: Props) {
  return (
    <View
      style={[
        styles.banner,
        headerBackgroundColor !== '' && { backgroundColor: headerBackgroundColor },
      ]}
    >
      {headerBackgroundImage !== '' && (
        <Picture uri={headerBackgroundImage} fit="cover" style={styles.pattern} />
      )}
      {topImage !== '' && <TopPicture uri={topImage} />}
    </View>
  );
}

/** Reserves space while the image loads, and collapses if it fails. */
function TopPicture({ uri }: { uri: string }) {
  // The request only tells whether the image can be loaded; its size is ignored, since the style
  // fixes the height.
  const { error } = useRequest(readPictureSize, [uri]);
  if (error) return null;
  return <Picture uri={uri} fit="cover" style={styles.picture} />;
}

/**
 * The pattern is mirrored horizontally. The picture is at most 90 high: a scaled height of 80
 * stays 80, while 110 becomes 90.
 */
const styles = StyleSheet.create({
  banner: { paddingHorizontal: Space.S7, paddingBottom: Space.S7, overflow: 'hidden' },
  pattern: { ...StyleSheet.absoluteFill, transform: [{ scaleX: -1 }] },
  picture: { height: Math.min(scaleHeight(90), 90), marginTop: Space.S7 },
});
