import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { setActiveProductCode } from '@/store/bullions/bullions';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { Space } from '@/theme/tokens';

interface Props {
  productCode: string;
  /** The start of the buttons' event names. Without it no events are logged. */
  eventPrefix?: string;
}

/** Sells a metal that the user holds, or has it delivered. */
export function HoldingActions({ productCode, eventPrefix }: Props) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isDelivered = useAppSelector(
    ({ bullions }) => bullions.kycStatus.is_physical_redemption_enabled === true,
  );

  const redeem = (mode: 'sell' | 'redeem') => {
    dispatch(setActiveProductCode(productCode));
    navigation.navigate('BullionsRedemptionScreen', { mode, productCode });
  };
  const event = (name: string) => ({
    eventName: eventPrefix && `${eventPrefix}${name}`,
    eventData: { productCode, productType: 'bullion' },
  });

  return (
    <View style={styles.row}>
      <RegularButton
        size="M"
        style="secondary"
        label="Sell"
        buttonStyle={styles.button}
        {...event('Sell')}
        onPress={() => redeem('sell')}
      />
      <RegularButton
        size="M"
        style="secondary"
        label="Get delivery"
        disabled={!isDelivered}
        tag={isDelivered ? '' : 'Coming Soon'}
        buttonStyle={styles.button}
        {...event('GetDelivery')}
        onPress={() => redeem('redeem')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Space.S6 },
  // "Get delivery" needs the padding's space on a narrow phone.
  button: { flex: 1, paddingHorizontal: 0 },
});
