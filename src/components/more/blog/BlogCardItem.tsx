import { StyleSheet, View } from 'react-native';
import { ArrowCircle } from '@/components/common/ArrowCircle';
import { Picture } from '@/components/common/Picture';
import { Touchable } from '@/components/common/Touchable';
import { DashLine } from '@/components/common/text/DashLine';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  title?: string;
  label1?: string;
  label2?: string;
  imageUrl?: string;
  showStroke?: boolean;
  callback?(): void;
}

export function BlogCardItem({
  title,
  label1,
  label2,
  imageUrl,
  showStroke = true,
  callback,
}: Props) {
  const { theme } = useTheme();
  return (
    <>
      <Touchable onPress={callback} style={styles.row}>
        <Picture uri={imageUrl} fit="cover" style={styles.picture} />
        <View style={styles.texts}>
          <Text numberOfLines={2} defaultStyle={TextStyles.Paragraph.Medium.M}>
            {title}
          </Text>
          <View style={styles.labels}>
            <Text defaultStyle={TextStyles.Compact.Regular.XS} color="dim">
              {label1}
            </Text>
            {label2 && (
              <View style={styles.label2}>
                <View style={[styles.dot, { backgroundColor: Color.Text.dim[theme] }]} />
                <Text defaultStyle={TextStyles.Compact.Regular.XS} color="dim">
                  {label2}
                </Text>
              </View>
            )}
          </View>
        </View>
        <ArrowCircle size={24} />
      </Touchable>
      {showStroke && <DashLine dashWidth={3} />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S7, padding: Space.S7 },
  picture: { width: 56, height: 56, borderRadius: Radius.M },
  texts: { flex: 1, gap: Space.S3 },
  labels: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Space.S4 },
  label2: { flexDirection: 'row', alignItems: 'center', gap: Space.S4 },
  dot: { width: 5, height: 5, borderRadius: Radius.ROUND },
});
