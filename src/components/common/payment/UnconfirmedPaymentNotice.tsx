import { StyleSheet, View } from 'react-native';
import { orderedOn } from '@/services/payments/orderedOn';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { RegularButton } from '../buttons/RegularButton';
import { WarningNotice } from '../WarningNotice';

interface Props {
  orderedAt?: number;
  paymentId: string;
  isConfirming?: boolean;
  /** Sends the report of the payment again. */
  onConfirm(): void;
}

const CONFIRM = 'Confirm payment';

/** For a payment that the gateway has taken, and the host hasn't confirmed. */
export const UnconfirmedPaymentNotice = ({
  orderedAt,
  paymentId,
  isConfirming,
  onConfirm,
}: Props) => (
  <View style={styles.column}>
    <WarningNotice
      title="Your payment has been made"
      text={`${orderedOn(orderedAt)}Only its confirmation is outstanding. Tap "${CONFIRM}" to send it again: you will not be charged a second time.`}
    >
      <Text selectable defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
        Payment ID: {paymentId}
      </Text>
    </WarningNotice>
    <RegularButton size="M" label={CONFIRM} disabled={isConfirming} onPress={onConfirm} />
  </View>
);

const styles = StyleSheet.create({ column: { gap: Space.S6 } });
