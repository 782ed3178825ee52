import { StackActions, useNavigation } from '@react-navigation/native';
import { TERMS_AND_CONDITIONS } from '@/constants/helpLinks';
import { showAlert } from '@/platform/alert';

/** Returns a callback that tells what selling before maturity costs. */
export function useLiquidityAlert(): () => void {
  const navigation = useNavigation();
  const openTerms = () =>
    navigation.dispatch(
      StackActions.push('MarketingWebViewScreen', {
        title: 'Terms & Conditions',
        uri: TERMS_AND_CONDITIONS,
      }),
    );
  return () =>
    showAlert(
      'Information',
      'Available at a cost of 2% of the total amount liquidated. Refer T&C for more details.',
      [{ text: 'View T&C', onPress: openTerms }, { text: 'OK' }],
    );
}
