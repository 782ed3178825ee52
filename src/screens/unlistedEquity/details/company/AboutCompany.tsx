/*
 * Renders the collapsible block about the company: two paragraphs of text, then its strengths and
 * weaknesses as tagged lists. Each part copes with missing data on its own by showing `MISSING`,
 * so a sparse record keeps the same headings. `Points` reuses `Paragraph` for its bullets and for
 * its empty state.
 */
import { StyleSheet, View } from 'react-native';
import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { Collapsible } from '@/components/common/Collapsible';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { useOutlines } from './useOutlines';

interface Props {
  item: UnlistedEquityAsset;
  /**
   * Handed to `Collapsible`, which stays mounted during a reload, so an open block is open again
   * afterwards.
   */
  loading: boolean;
}

export function AboutCompany({ item, loading }: Props) {
  const { lineAbove } = useOutlines();
  return (
    <Collapsible title="About Co." loading={loading} style={lineAbove}>
      <Paragraph text={item.company?.description} />
      <Paragraph text={item.company?.overview} />
      <Text role="heading" defaultStyle={TextStyles.Title['3XS']}>
        Strengths & Weaknesses
      </Text>
      <Points tag="Strengths" tone="success" points={item.strengths} />
      <Points tag="Weaknesses" tone="error" points={item.weaknesses} />
    </Collapsible>
  );
}

/**
 * The default replaces `undefined` only, so an empty text from the record is shown as it is.
 * `Points` relies on the default when it renders the component without any text.
 */
function Paragraph({ text = MISSING }: { text?: string }) {
  return (
    <Text color="mid" defaultStyle={TextStyles.Paragraph.Regular.S} style={styles.paragraph}>
      {text}
    </Text>
  );
}

interface PointsProps {
  tag: string;
  /**
   * Picks both the tag's border and the colour of its text, so a new tone needs an entry among the
   * validation colours of each kind.
   */
  tone: 'success' | 'error';
  points?: string[];
}

/**
 * A missing list and an empty one look the same: the tag with a single `MISSING` below it.
 */
function Points({ tag, tone, points = [] }: PointsProps) {
  const { theme } = useTheme();
  return (
    <View style={styles.points}>
      <View style={[styles.tag, { borderColor: Color.Stroke.validation[tone][theme] }]}>
        <Text color={`validation.${tone}`} defaultStyle={TextStyles.Compact.Medium.XS}>
          {tag}
        </Text>
      </View>
      {points.length === 0 && <Paragraph />}
      {points.map((point, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: points never change their order
        <View key={index} style={styles.point}>
          <View style={[styles.dot, { backgroundColor: Color.Icon.dim[theme] }]} />
          <Paragraph text={point} />
        </View>
      ))}
    </View>
  );
}

/**
 * `flexShrink` lets a long point wrap beside its dot instead of running past the edge of the row.
 * `alignSelf` keeps the tag as wide as its text, where it would otherwise stretch across the
 * block.
 */
const styles = StyleSheet.create({
  paragraph: { flexShrink: 1 },
  points: { gap: Space.S5 },
  tag: {
    alignSelf: 'flex-start',
    paddingVertical: Space.S3,
    paddingHorizontal: Space.S5,
    borderWidth: 1,
    borderRadius: Radius.M,
  },
  point: { flexDirection: 'row', gap: Space.S5 },
  dot: { width: 6, height: 6, marginTop: Space.S5, borderRadius: Radius.ROUND },
});
