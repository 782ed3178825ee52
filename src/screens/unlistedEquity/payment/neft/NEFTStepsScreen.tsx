/*
 * Lays out the fixed bank transfer instructions, with the payee's account table under one of them
 * and a button at the end. `useStepWalk` owns the timing and the animated values, and each `Step`
 * only draws from the pair it is handed. The button stays disabled until the walk has passed the
 * last step. Pressing it makes no payment request here: it runs `returnToAssetPage` with the
 * route's params.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Screen } from '@/components/common/Screen';
import { Touchable } from '@/components/common/Touchable';
import { BeneficiaryTable } from '@/components/unlistedEquity/BeneficiaryTable';
import { scaleFactor } from '@/constants/metrics';
import { useAction } from '@/hooks/useAction';
import type { RouteOf } from '@/services/routeParams';
import { legacyColors } from '@/theme/palette';
import { Radius } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { returnToAssetPage } from '../returnToAssetPage';
import { Step } from './Step';
import { useStepWalk } from './useStepWalk';

const STEPS = [
  'Login to your Bank Account through Netbanking or Mobile App',
  'Add Beneficiary Details',
  'Beneficiary registration may take up to 24 hours',
  'Once beneficiary registration is completed, you can initiate funds transfer',
];
/**
 * Counts from 1, as `renderStep` is called with `index + 1`, so 2 means `STEPS[1]`. Reordering
 * `STEPS` means changing this too, or the account table appears under another instruction.
 */
const BENEFICIARY_STEP = 2;

/** Explains how to pay an order by bank transfer, which the user then does outside the app. */
export function NEFTStepsScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteOf<'NEFTStepsScreen'>>();
  // Only the first account is shown. If there is none this is undefined, and spreading that into
  // the table passes no props instead of throwing.
  const receiver = params?.virtualAccountDetails?.[0];
  // With four steps of 2500 ms, `allStepsShown` turns true after 10 seconds at the earliest.
  const { allStepsShown, getScaleAnim, getColorAnim } = useStepWalk(STEPS.length);
  // `returnToAssetPage` destructures its second argument, so missing params must become an empty
  // object.
  const [createNeftOrder] = useAction(() => returnToAssetPage(navigation, params ?? {}));

  const renderStep = (number: number, text: string, isLast: boolean) => (
    <Step
      key={number}
      number={number}
      text={text}
      isLast={isLast}
      scale={getScaleAnim(number)}
      colorProgress={getColorAnim(number)}
    >
      {number === BENEFICIARY_STEP && <BeneficiaryTable {...receiver} />}
    </Step>
  );

  return (
    <Screen hasHeader background={legacyColors.background} style={styles.screen}>
      {STEPS.map((text, index) => renderStep(index + 1, text, index === STEPS.length - 1))}
      <Touchable
        disabled={!allStepsShown}
        onPress={createNeftOrder}
        style={[styles.button, !allStepsShown && styles.disabled]}
      >
        <Text style={styles.buttonLabel}>Initiate Order</Text>
      </Touchable>
      <Text style={styles.note}>
        Please note: The transaction will be processed subject to the realisation of payment within
        24 hours.
      </Text>
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { padding: 16 * scaleFactor },
  button: {
    minHeight: 48 * scaleFactor,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 24 * scaleFactor,
    borderRadius: Radius.ROUND,
    backgroundColor: legacyColors.secondary,
  },
  disabled: { backgroundColor: '#ccc' },
  buttonLabel: { fontSize: 14 * scaleFactor, fontWeight: '600', color: legacyColors.buttonText },
  note: { marginTop: 12 * scaleFactor, fontSize: 10 * scaleFactor, color: legacyColors.primary },
});
