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

/** The band at the top of a notification. Without a picture to show in it it is low. */
export function Header({
  topImage = '',
  headerBackgroundColor = '',
  headerBackgroundImage = '',
}: Props) {
  return (
    <View
      style={[
        styles.band,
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

/** Keeps its place while it loads, and gives it up when it can't be loaded. */
function TopPicture({ uri }: { uri: string }) {
  const { error } = useRequest(readPictureSize, uri);
  if (error) return null;
  return <Picture uri={uri} fit="cover" style={styles.picture} />;
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: Space.S7, paddingBottom: Space.S7, overflow: 'hidden' },
  pattern: { ...StyleSheet.absoluteFill, transform: [{ scaleX: -1 }] },
  picture: { height: Math.min(scaleHeight(90), 90), marginTop: Space.S7 },
});
