import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  title?: string;
  /** Above the title. */
  headerTitle?: string;
  /** Below the title. */
  footerTitle?: string;
  imageUrl?: string;
  imageWidth?: number;
  imageHeight?: number;
  /** A negative margin lets the image reach the screen's edge. */
  imageMarginRight?: number;
  backgroundColor?: string;
}

/** The heading of a page about gold or silver. */
export function Titles({
  title = '',
  headerTitle = '',
  footerTitle = '',
  imageUrl = '',
  imageWidth = 75,
  imageHeight = 65,
  imageMarginRight = 0,
  backgroundColor,
}: Props) {
  return (
    <View style={[styles.row, { backgroundColor }]}>
      <View style={styles.texts}>
        {headerTitle !== '' && (
          <Text defaultStyle={TextStyles.Eyebrow.S} color="mid">
            {headerTitle}
          </Text>
        )}
        {title !== '' && (
          <Text role="heading" defaultStyle={TextStyles.Title.S} style={styles.title}>
            {title}
          </Text>
        )}
        {footerTitle !== '' && (
          <Text defaultStyle={TextStyles.Paragraph.Regular.S} style={styles.footer}>
            {footerTitle}
          </Text>
        )}
      </View>
      {imageUrl !== '' && (
        <Picture
          uri={imageUrl}
          fit="fill"
          style={{ width: imageWidth, height: imageHeight, marginRight: imageMarginRight }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S7,
    paddingHorizontal: Space.S7,
    paddingBottom: Space.S7,
  },
  texts: { flex: 1 },
  title: { marginTop: 4 },
  footer: { marginTop: 8 },
});
