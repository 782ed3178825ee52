import { StyleSheet } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { ClosableSheet } from '@/components/common/sheets/ClosableSheet';
import { fitLineBreaks } from '@/constants/metrics';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  digioConfirmationModal: boolean;
  isOrderCreateLoading: boolean;
  createDigioOrder(): void;
  /** The system back action calls this even while the order is being created. */
  onClose(): void;
}

const TITLE = 'Your signature is required';
const PROCEED = 'Proceed to Digio';

export function DigioConfirmationModalUS({
  digioConfirmationModal,
  isOrderCreateLoading,
  createDigioOrder,
  onClose,
}: Props) {
  return (
    <ClosableSheet
      isOpen={digioConfirmationModal}
      label={TITLE}
      onClose={isOrderCreateLoading ? undefined : onClose}
      onBack={onClose}
      style={styles.content}
    >
      <Text role="heading" defaultStyle={TextStyles.Paragraph.Semibold.XL} style={styles.text}>
        {TITLE}
      </Text>
      <Text color="mid" defaultStyle={TextStyles.Paragraph.Regular.S} style={styles.text}>
        {fitLineBreaks(
          'You will now be redirected to Digio in order\nto sign a few documents and proceed with\nthis purchase.',
        )}
      </Text>
      <RegularButton
        size="M"
        width="80%"
        label={isOrderCreateLoading ? '' : PROCEED}
        aria-label={PROCEED}
        showActivityIndicator={isOrderCreateLoading}
        disabled={isOrderCreateLoading}
        onPress={createDigioOrder}
        buttonStyle={styles.button}
      />
    </ClosableSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Space.S5 },
  text: { paddingHorizontal: Space.S6, textAlign: 'center' },
  button: { marginTop: Space.S7 },
});
