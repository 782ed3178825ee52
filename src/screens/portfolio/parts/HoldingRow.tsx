import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  image?: string;
  name?: string;
  value: string;
  /** Follows the value, such as a weight. */
  note?: string;
  /** On the right, such as the return. */
  children?: ReactNode;
}

/** One holding of a card on the overall chip. */
export function HoldingRow({ image, name, value, note, children }: Props) {
  return (
    <View style={styles.row}>
      {image && <Picture uri={image} style={styles.image} />}
      <View style={styles.texts}>
        <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid">
          {name}
        </Text>
        <View style={styles.figures}>
          <Text defaultStyle={TextStyles.Paragraph.Semibold.M}>{value}</Text>
          {note && (
            <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="mid">
              {note}
            </Text>
          )}
        </View>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  image: { width: 44, height: 44 },
  texts: { flex: 1, gap: Space.S2 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: Space.S4 },
});
