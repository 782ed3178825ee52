import { ScrollView, StyleSheet } from 'react-native';
import { PayButton } from '@/components/bonds/invest/sheets/PayButton';
import { ClosableSheet } from '@/components/common/sheets/ClosableSheet';
import { Animation } from '@/platform/views/Animation';
import { ORDER_PLACED_ANIMATION } from '@/settings/company';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  isVisible: boolean;
  /** True for "Explore", false for the close icon. */
  onClose(explores: boolean): void;
}

export function PaymentSuccessModal({ isVisible, onClose }: Props) {
  return (
    <ClosableSheet isOpen={isVisible} label="Order placed" onClose={() => onClose(false)}>
      <ScrollView contentContainerStyle={styles.content}>
        <Animation source={ORDER_PLACED_ANIMATION} style={styles.animation} />
        <Text role="heading" defaultStyle={TextStyles.Compact.Semibold.L} style={styles.text}>
          {'Thank You!\nYour order has been placed successfully!'}
        </Text>
        <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid" style={styles.text}>
          Units will be credited to your Demat account subject to the realisation of payment.
        </Text>
      </ScrollView>
      <PayButton label="Explore" onPress={() => onClose(true)} />
    </ClosableSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Space.S3, paddingHorizontal: Space.S7 },
  animation: { width: 250, height: 250 },
  text: { textAlign: 'center' },
});
