import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { useAction } from '@/hooks/useAction';
import { useIsMounted } from '@/hooks/useIsMounted';
import { showToast } from '@/platform/toast';
import { accountError } from '@/store/bullions/account';
import { selectActiveProduct } from '@/store/bullions/selectors';
import { useAppSelector } from '@/store/store';
import { Space } from '@/theme/tokens';
import { prepareAccount } from './prepareAccount';
import { productEvent } from './productEvent';

type Mode = 'one-time' | 'sip';

/** Starts a first purchase or SIP, if the partner lets the user trade. */
export function ActionFooter() {
  const navigation = useNavigation();
  const isMounted = useIsMounted();
  const product = useAppSelector(selectActiveProduct);
  const hasSips = useAppSelector(
    ({ bullions }) => bullions.kycStatus.is_subscription_enabled === true,
  );
  // The partner decides about SIPs with the account.
  const isOpeningAccount = useAppSelector(
    ({ bullions }) => !bullions.kycStatus.is_registered && !accountError(bullions),
  );
  const [pressed, setPressed] = useState<Mode>();

  const [startInvest, isChecking] = useAction(async (mode: Mode) => {
    setPressed(mode);
    const isEligible = await prepareAccount();
    if (!isMounted.current || !navigation.isFocused()) return;
    if (!isEligible) {
      showToast('error', "You're not yet eligible to transact in Gold and Silver");
    } else if (mode === 'one-time') {
      navigation.navigate('BullionsInvestmentScreen', { mode });
    } else {
      navigation.navigate('BullionsSIPInvestmentScreen');
    }
  });

  const buttonProps = (mode: Mode, label: string) => {
    const isBusy = isChecking && pressed === mode;
    return {
      size: 'M' as const,
      label: isBusy ? '' : label,
      'aria-label': label,
      showActivityIndicator: isBusy,
      buttonStyle: styles.button,
      onPress: () => startInvest(mode),
    };
  };

  return (
    <View style={styles.row}>
      <RegularButton
        {...buttonProps('one-time', 'Buy')}
        {...productEvent(product, '_FirstTime_Buy')}
        style="secondary"
        disabled={isChecking}
      />
      <RegularButton
        {...buttonProps('sip', 'Start SIP')}
        {...productEvent(product, '_FirstTime_StartSip')}
        disabled={isChecking || !hasSips}
        tag={hasSips || isOpeningAccount ? '' : 'Coming Soon'}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'center',
    gap: Space.S6,
  },
  button: { flex: 1, maxWidth: 150 },
});
