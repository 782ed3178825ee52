import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { type Sale, sales } from './sales';

/** The user's last sale of a metal, until it is certain that it has been paid out. */
export const useUnsettledSale = (productCode: string): Sale | undefined =>
  useSyncExternalStore(sales.onChange, () =>
    sales.unsettled().findLast((sale) => sale.productCode === productCode),
  );

export function UnsettledSale({ productCode }: { productCode: string }) {
  const { theme } = useTheme();
  const sale = useUnsettledSale(productCode);
  if (!sale) return null;
  const metal = sale.productName.toLowerCase();
  return (
    <View
      role="alert"
      style={[styles.notice, { backgroundColor: Color.Fill.validation['warning-dim'][theme] }]}
    >
      <Text defaultStyle={TextStyles.Compact.Semibold.M}>
        {sale.isPayoutRequested
          ? `Your ${metal} has been sold`
          : `Your ${metal} may have been sold`}
      </Text>
      <Text defaultStyle={TextStyles.Compact.Regular.S}>
        {sale.isPayoutRequested
          ? `We are confirming the payout to ${sale.account.upi_id}, and will tell you.`
          : 'We are checking your last sale, and will tell you how it ended. You can sell more after that.'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { gap: Space.S3, padding: Space.S6, borderRadius: Radius.L },
});
