import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatMoney } from '../formatMoney';

interface Props {
  userAmount?: number;
  onPay(): void;
}

export function SignedOrderNotice({ userAmount, onPay }: Props) {
  const { theme } = useTheme();
  return (
    <>
      <View
        role="alert"
        style={[styles.notice, { backgroundColor: Color.Fill.validation['warning-dim'][theme] }]}
      >
        <Text defaultStyle={TextStyles.Compact.Semibold.M}>Your order awaits its payment</Text>
        <Text defaultStyle={TextStyles.Compact.Regular.S}>
          Pay {userAmount ? formatMoney(userAmount) : 'for it'} today to complete it. Tomorrow the
          price may be different, and you would have to order and sign again.
        </Text>
      </View>
      <RegularButton size="M" label="Continue to payment" onPress={onPay} />
    </>
  );
}

const styles = StyleSheet.create({
  notice: { gap: Space.S3, padding: Space.S6, borderRadius: Radius.L },
});
