import { StyleSheet, View } from 'react-native';
import { ToolTipModal } from '@/components/common/sheets/ToolTipModal';
import { CURRENT_PRICE_QUESTIONS } from '@/constants/faqs/currentPriceQuestions';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  isOpen: boolean;
  onClose(): void;
}

/** Explains how a bond's current price is set. */
export function PriceQuestions({ isOpen, onClose }: Props) {
  return (
    <ToolTipModal isOpen={isOpen} onClose={onClose}>
      {CURRENT_PRICE_QUESTIONS.map(({ id, question, answer }) => (
        <View key={id} style={styles.entry}>
          <Text role="heading" defaultStyle={TextStyles.Compact.Bold.M}>
            Q. {question}
          </Text>
          <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="mid">
            {answer}
          </Text>
        </View>
      ))}
    </ToolTipModal>
  );
}

const styles = StyleSheet.create({ entry: { gap: Space.S5, padding: Space.S6 } });
