/*
 * Puts the purchase on one page: the entry, the button that locks a price, the sheet that confirms
 * it, and the popup with the result. The step from `useOrderFlow` decides what is shown and what
 * can be pressed, while the typed quantity is the only state kept here. `useEntry` turns that
 * quantity into fields and a conversion, and the button hands it to `flow.lockPrice`. The page
 * also emits `pageReturns`, which `payAtGateway` needs to notice that a checkout is over.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import type { RouteParams } from '@/services/routeParams';
import { getPriceHistory } from '@/store/bullions/catalogue';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { Space } from '@/theme/tokens';
import { LockedQuoteSheet } from '../orders/LockedQuoteSheet';
import { UncertainPurchase, useUncertainPurchase } from '../orders/UncertainPurchase';
import { useOrderFlow } from '../orders/useOrderFlow';
import type { Quantity } from '../parts/entry';
import { FormFooter } from '../parts/FormFooter';
import { PaymentStatusPopup } from '../parts/PaymentStatusPopup';
import { useEntry } from '../parts/useEntry';
import { useLimits } from '../parts/useLimits';
import { OneTimeInvestment } from './OneTimeInvestment';
import { ProgressLine } from './ProgressLine';
import { pageReturns } from './payAtGateway';
import { getBottomSheetContent } from './purchaseBreakup';
import { createPurchaseFlow, type PurchaseStep } from './purchaseFlow';

const FIRST_STEP: PurchaseStep = { name: 'entry' };
/** Entered for the user, once there is a price. */
const SUGGESTION: Quantity = { field: 'amount', text: '500' };

interface Props {
  /** Shown by the countdown of the locked price. */
  mode: string;
}

/** The quantity, its locked price, and the payment. */
export function PurchaseForm({ mode }: Props) {
  const dispatch = useAppDispatch();
  // Undefined means that the user has entered nothing yet, which is not the same as an emptied
  // field.
  const [typed, setTyped] = useState<Quantity>();
  const { step, flow, closeResult } = useOrderFlow(FIRST_STEP, createPurchaseFlow, {
    clear: () => setTyped(undefined),
  });
  const productCode = useAppSelector(({ bullions }) => bullions.activeProductCode);
  const hasPrice = useAppSelector(({ bullions }) => !!bullions.livePrice.BUY[productCode]);
  const limits = useLimits('BUY');

  // Only undefined gives way to the suggestion, so a field that the user has emptied stays empty.
  // Without a price the form starts blank; once there is one it shows 500; after the user types
  // 750 it keeps 750, until `clear` brings the suggestion back.
  const quantity = typed ?? (hasPrice ? SUGGESTION : undefined);
  const isTyping = step.name === 'entry';
  const { fields, conversion, isRequesting, isValid } = useEntry('BUY', quantity, limits, isTyping);
  useEffect(() => {
    if (productCode) void dispatch(getPriceHistory(productCode)); // the stored price may be old
  }, [dispatch, productCode]);

  const navigation = useNavigation<NativeStackNavigationProp<RouteParams>>();
  // The arrow function returns what `addListener` returns, which React calls as the cleanup when
  // the page unmounts.
  useEffect(
    () =>
      navigation.addListener('transitionEnd', ({ data }) => {
        // `closing` is true while this page goes away. Only its return may be emitted, because a
        // running checkout takes that as a sign that the user has left the gateway.
        if (!data.closing) pageReturns.emit();
      }),
    [navigation],
  );

  // An uncertain purchase only makes the button less prominent. It doesn't disable it: `lockPrice`
  // decides whether another purchase may start.
  const isUncertain = useUncertainPurchase(productCode) !== undefined;
  // Covers only the waits that the button itself shows with a spinner. In later steps `isTyping`
  // disables it, and the progress lines or the sheet show what is happening.
  const isBusy = isRequesting || step.name === 'locking';

  return (
    <View style={styles.form}>
      <OneTimeInvestment
        fields={fields}
        conversion={conversion}
        isLocked={!isTyping}
        minAmount={limits.min}
        onChange={setTyped}
      />
      <FormFooter style={styles.footer}>
        {step.name === 'paying' && <ProgressLine text="Waiting for your payment..." />}
        {step.name === 'checking' && <ProgressLine text="Checking your payment..." />}
        {isTyping && <UncertainPurchase productCode={productCode} />}
        <RegularButton
          size="M"
          label="Buy one-time"
          style={isUncertain ? 'secondary' : 'primary'}
          disabled={!isValid || isBusy || !isTyping}
          showActivityIndicator={isBusy}
          onPress={() => quantity && flow.lockPrice(quantity)}
        />
      </FormFooter>
      <LockedQuoteSheet
        quoteLock={flow.quoteLock}
        step={step}
        mode={mode}
        action="buying"
        getContent={getBottomSheetContent}
        actionButtonName="Continue"
        onConfirm={flow.confirm}
        onClose={flow.releasePrice}
      />
      <PaymentStatusPopup ctaCallback={closeResult} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: Space.S9, padding: Space.S7 },
  footer: { gap: Space.S6 },
});
