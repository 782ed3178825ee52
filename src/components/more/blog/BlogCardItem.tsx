import { StyleSheet, View } from 'react-native';
import { ArrowCircle } from '@/components/common/ArrowCircle';
import { Picture } from '@/components/common/Picture';
import { Touchable } from '@/components/common/Touchable';
import { DashLine } from '@/components/common/text/DashLine';
import { SeparatedRow } from '@/components/common/text/SeparatedRow';
import { Radius, Space } from '@/theme/tokens';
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
  return (
    <>
      <Touchable onPress={callback} style={styles.row}>
        <Picture uri={imageUrl} fit="cover" style={styles.picture} />
        <View style={styles.texts}>
          <Text numberOfLines={2} defaultStyle={TextStyles.Paragraph.Medium.M}>
            {title}
          </Text>
          <SeparatedRow>
            <Text defaultStyle={TextStyles.Compact.Regular.XS} color="dim">
              {label1}
            </Text>
            {label2 && (
              <Text defaultStyle={TextStyles.Compact.Regular.XS} color="dim">
                {label2}
              </Text>
            )}
          </SeparatedRow>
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
});
