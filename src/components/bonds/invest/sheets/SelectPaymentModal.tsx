/*
 * Lets the user pick a way to pay and hands it to the parent. The amount and the RFQ group
 * determine the modes on offer, and the selection is the user's choice or else the first of them.
 * Both inputs are held while the sheet slides out, so the list doesn't change under the user's
 * eyes.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LogoHeader } from '@/components/common/headers/LogoHeader';
import { PaymentModeRadios } from '@/components/common/payment/PaymentModeRadios';
import { ClosableSheet } from '@/components/common/sheets/ClosableSheet';
import { useLastShown } from '@/hooks/useShowing';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { offeredModes, PAYMENT_MODE_LABELS, type PaymentMode } from '../paymentModes';
import { InvestmentSteps } from './InvestmentSteps';
import { PayButton } from './PayButton';

const TITLE = 'Select Payment Mode';
const NOTE =
  'Net Banking facility of Citibank is currently not available. We are working with our partner bank to enable it soon. If you wish to pay through the above bank, please select NEFT/RTGS mode to make the payment.';

interface Props {
  isOpen: boolean;
  /**
   * Counts as 0 when absent.
   */
  userAmount?: number;
  /** Users of the asset's RFQ group pay by bank transfer only. */
  rfqCugUser?: boolean;
  /** The parent hides the sheet. */
  onClose(result: { paymentMode: PaymentMode | 'close' }): void;
}

export function SelectPaymentModal({ isOpen, userAmount = 0, rfqCugUser = false, onClose }: Props) {
  const amount = useLastShown(isOpen, userAmount);
  const isRfqUser = useLastShown(isOpen, rfqCugUser);
  const modes = offeredModes(amount, isRfqUser);

  // A choice holds for one showing, amount and group, and stays while the sheet slides out.
  const [choice, setChoice] = useState<PaymentMode>();
  // Puts all that a choice depends on into one comparable string, such as "true/200000/false". A
  // rerender with equal props leaves it unchanged.
  const offer = `${isOpen}/${amount}/${isRfqUser}`;
  const [lastOffer, setLastOffer] = useState(offer);
  // Setting state during render makes React run the component again before it shows anything, so
  // an outdated choice is never painted. Without setLastOffer the condition would stay true and
  // the renders would loop.
  if (offer !== lastOffer) {
    setLastOffer(offer);
    // Closing changes the offer too, but the choice is dropped only at the next opening.
    if (isOpen) setChoice(undefined);
  }
  // Needs at least one offered mode, or Pay would report undefined. For 200,000 outside the group
  // this starts at 'nb'.
  const selected = choice ?? modes[0];

  return (
    <ClosableSheet
      isOpen={isOpen}
      label={TITLE}
      header={
        <LogoHeader title={TITLE} titleColor={legacyColors.secondary} style={styles.header} />
      }
      onClose={() => onClose({ paymentMode: 'close' })}
    >
      <InvestmentSteps stepNumber={5} />
      <ScrollView contentContainerStyle={styles.content}>
        <PaymentModeRadios
          options={modes.map((value) => ({ value, label: PAYMENT_MODE_LABELS[value] }))}
          selected={selected}
          selectedColor={legacyColors.secondary}
          onSelect={setChoice}
        />
        <Text color="mid" defaultStyle={TextStyles.Compact.Regular.XS}>
          {NOTE}
        </Text>
      </ScrollView>
      <PayButton label="Pay" onPress={() => onClose({ paymentMode: selected })} />
    </ClosableSheet>
  );
}

const styles = StyleSheet.create({
  header: { paddingLeft: 0 },
  content: { gap: Space.S6, paddingTop: Space.S5, paddingHorizontal: Space.S7 },
});
