import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  paymentId: string;
  /** The label of the button that sends the report again. */
  buttonLabel: string;
}

export function UnconfirmedPaymentNotice({ paymentId, buttonLabel }: Props) {
  const { theme } = useTheme();
  return (
    <View
      role="alert"
      style={[styles.notice, { backgroundColor: Color.Fill.validation['warning-dim'][theme] }]}
    >
      <Text defaultStyle={TextStyles.Compact.Semibold.M}>Your payment has been made</Text>
      <Text defaultStyle={TextStyles.Compact.Regular.S}>
        Only its confirmation is outstanding. Tap "{buttonLabel}" to send it again: you will not be
        charged a second time.
      </Text>
      <Text selectable defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
        Payment ID: {paymentId}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { gap: Space.S3, padding: Space.S6, borderRadius: Radius.L },
});
