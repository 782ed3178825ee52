import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { BullionSubscription } from '@/api/bullionRecords';
import { metalOf } from '@/components/bullions/metals';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { selectSubscriptionTransactions } from '@/store/bullions/selectors';
import { useAppSelector } from '@/store/store';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatRupees } from '@/utils/money';

interface Props {
  subscription: BullionSubscription;
  productCode: string;
}

/** What a SIP has invested so far. Leads to its orders. */
export function SipSummary({ subscription, productCode }: Props) {
  const { theme } = useTheme();
  const navigation = useNavigation();
  const { subscription_id: subscriptionId, plan_id = '' } = subscription;
  const { summary } = useAppSelector(selectSubscriptionTransactions(plan_id));
  const { sipImage, background } = metalOf(productCode);
  if (!summary?.total_amount) return null;
  return (
    <Touchable
      onPress={() => navigation.navigate('BullionProductDetailsScreen', { subscriptionId })}
      style={[styles.row, { borderColor: Color.Stroke.default[theme] }]}
    >
      <View style={[styles.box, { backgroundColor: background }]}>
        <Picture uri={sipImage} style={styles.image} />
      </View>
      <Text defaultStyle={TextStyles.Compact.Regular.S} style={styles.text}>
        {`You invested ${formatRupees(summary.total_amount, { style: 'plain' })} through this SIP`}
      </Text>
      <View style={[styles.arrow, { borderColor: Color.Stroke.mid[theme] }]}>
        <Svg icon="arrow-narrow-right" size={16} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S6,
    padding: Space.S6,
    borderWidth: 1,
    borderRadius: Radius.XL,
  },
  box: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.M,
  },
  image: { width: 37, height: 37 },
  text: { flex: 1 },
  arrow: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: Radius.ROUND,
  },
});
