import { ScrollView, StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Sheet } from '@/components/common/sheets/Sheet';
import { CONTENT_WIDTH } from '@/constants/metrics';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  showIntentModal: boolean;
  intentMessage: string;
  setShowIntentModal(isShown: boolean): void;
}

/** The server's reply to "Notify Me!". */
export function RequestEquityModal({ showIntentModal, intentMessage, setShowIntentModal }: Props) {
  const { theme } = useTheme();
  const close = () => setShowIntentModal(false);
  return (
    <Sheet isOpen={showIntentModal} label={intentMessage} onBack={close} style={styles.sheet}>
      <View style={[styles.box, { backgroundColor: Color.Fill.default[theme] }]}>
        <ScrollView>
          <Text defaultStyle={TextStyles.Paragraph.Regular.M} style={styles.message}>
            {intentMessage}
          </Text>
        </ScrollView>
        <RegularButton size="M" label="OK" onPress={close} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  // The sheet is an invisible frame that slides the box to the centre.
  sheet: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'transparent',
  },
  box: {
    width: Math.min(300, CONTENT_WIDTH),
    maxHeight: '80%',
    gap: Space.S8,
    padding: Space.S9,
    borderRadius: Radius.XL,
  },
  message: { textAlign: 'center' },
});
