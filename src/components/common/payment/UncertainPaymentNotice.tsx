import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { RegularButton } from '../buttons/RegularButton';

/**
 * For a checkout that didn't say how it ended, most often because the app was closed: until the host
 * knows more, nobody can tell whether the money has left the account.
 */
export function UncertainPaymentNotice({ onDeny }: { onDeny(): void }) {
  const { theme } = useTheme();
  return (
    <View
      role="alert"
      style={[styles.notice, { backgroundColor: Color.Fill.validation['warning-dim'][theme] }]}
    >
      <Text defaultStyle={TextStyles.Compact.Semibold.M}>Your payment may be on its way</Text>
      <Text defaultStyle={TextStyles.Compact.Regular.S}>
        We have not heard how it ended. We keep checking, and will tell you. Please look at your
        bank account first, and do not pay again if the amount was debited.
      </Text>
      <RegularButton size="M" style="secondary" label="I did not pay" onPress={onDeny} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { gap: Space.S5, padding: Space.S6, borderRadius: Radius.L },
});
