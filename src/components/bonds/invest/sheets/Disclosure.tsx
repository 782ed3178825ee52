import { StyleSheet } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import type { DisclosureBlock } from './disclosureTexts';

const { Paragraph, Title } = TextStyles;

export function Disclosure({ blocks }: { blocks: readonly DisclosureBlock[] }) {
  return blocks.map((block) => <Block key={block.text} block={block} />);
}

function Block({ block }: { block: DisclosureBlock }) {
  switch (block.kind) {
    case 'heading':
      return (
        <Text role="heading" defaultStyle={Title['3XS']} style={styles.heading}>
          {block.text}
        </Text>
      );
    case 'paragraph':
      return (
        <Text color="mid" defaultStyle={Paragraph.Regular.S}>
          {block.lead && <Text defaultStyle={Paragraph.Bold.S}>{block.lead}</Text>}
          {block.text}
        </Text>
      );
    case 'emphasis':
      return <Text defaultStyle={Paragraph.Bold.S}>{block.text}</Text>;
    case 'chart':
      return block.uri ? <Picture uri={block.uri} alt={block.text} style={styles.chart} /> : null;
    case 'smallPrint':
      return (
        <Text color="dim" defaultStyle={Paragraph.Regular.XS} style={styles.smallPrint}>
          {block.text}
        </Text>
      );
  }
}

const styles = StyleSheet.create({
  heading: { color: legacyColors.secondary },
  chart: { alignSelf: 'center', width: '100%', maxWidth: 300, height: 300 },
  smallPrint: { marginTop: Space.S5 },
});
