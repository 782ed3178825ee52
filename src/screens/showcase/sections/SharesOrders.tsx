/*
 * Shows what follows a purchase of shares: two sheets, transaction cards in several states, and
 * the table with the beneficiary's account. The transactions build on one paid order, from which
 * the failed order and the basket are derived by spreading and overriding. One state value decides
 * which sheet is open.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { BeneficiaryTable } from '@/components/unlistedEquity/BeneficiaryTable';
import { TransactionCard } from '@/components/unlistedEquity/transactions/TransactionCard';
import { PaymentSuccessModal } from '@/screens/unlistedEquity/details/purchase/sheets/PaymentSuccessModal';
import { InvestmentOverviewModal } from '@/screens/unlistedEquity/legacy/InvestmentOverviewModal';
import { Space } from '@/theme/tokens';
import { Case } from '../Case';

const createdAt = '2026-03-09T09:42:00Z';
/**
 * Shared by the paid and the failed order, since both got past their creation.
 */
const orderCreated = { title: 'Order Created', status: 'success', timestamp: createdAt };

/**
 * The amount has to agree with units and price: 50 × 1240.5 = 62025. The overview sheet below
 * repeats 50 and 62025 by hand, so a change here must be made there as well. The timeline stops
 * midway, with one step in progress and the last pending; neither has a timestamp.
 */
const PAID: UnlistedTransaction = {
  orderId: '69ae9618c2f47b0d5e83a1f4',
  displayName: 'Kelvara Energy',
  createdAt,
  status: 'payment received',
  units: 50,
  unitPrice: 1240.5,
  amountBreakup: { userAmount: 62025 },
  estimatedSettlementDate: '03/12/2026',
  timeline: {
    orderCreated,
    paymentReceived: { title: 'Payment Received', status: 'success', timestamp: createdAt },
    orderProcessed: { title: 'Order Processed', status: 'inProgress' },
    orderSettled: { title: 'Order Settled', status: 'pending' },
  },
};

/**
 * The spread is shallow, so this timeline replaces the whole one of the paid order. The steps for
 * processing and settling are gone, not merely unset, while units, price and amount remain as they
 * were.
 */
const FAILED: UnlistedTransaction = {
  ...PAID,
  status: 'order failed',
  timeline: { orderCreated, paymentReceived: { title: 'Payment Received', status: 'failed' } },
};

/**
 * The basket counts as one unit whose price is the sum of its two parts: 62025 + 62025 = 124050.
 * The second part needs an orderId of its own to differ from the first, and the basket itself
 * inherits that of PAID.
 */
const BASKET: UnlistedTransaction = {
  ...PAID,
  displayName: 'Growth Basket',
  units: 1,
  unitPrice: 124050,
  amountBreakup: { userAmount: 124050 },
  basketTxns: [PAID, { ...PAID, orderId: '69ae9618c2f47b0d5e83a1f5', displayName: 'Ondira Foods' }],
};

export default function SharesOrders() {
  // A single value in place of two flags means that the sheets can't both be open; undefined
  // closes both.
  const [sheet, setSheet] = useState<'placed' | 'overview'>();
  // Takes no argument, so it also fits setIsVisible: whatever value the overview sheet passes, the
  // result is that it closes.
  const close = () => setSheet(undefined);
  // The last card receives an empty object, which tests that it can be drawn when every field is
  // absent.
  return (
    <>
      <Case name="PaymentSuccessModal, InvestmentOverviewModal" inRow>
        <RegularButton
          size="S"
          style="secondary"
          label="Order placed"
          onPress={() => setSheet('placed')}
        />
        <RegularButton
          size="S"
          style="secondary"
          label="Overview"
          onPress={() => setSheet('overview')}
        />
        <PaymentSuccessModal isVisible={sheet === 'placed'} onClose={close} />
        <InvestmentOverviewModal
          isVisible={sheet === 'overview'}
          setIsVisible={close}
          assetDetails={{ company: { displayName: PAID.displayName } }}
          orderDetails={{ units: 50, userAmount: 62025 }}
          dematNumber="1208160012345678"
        />
      </Case>
      <Case name="TransactionCard: paid, failed, a basket, without data" style={styles.cards}>
        <TransactionCard transaction={PAID} index={0} />
        <TransactionCard transaction={FAILED} index={1} />
        <TransactionCard transaction={BASKET} index={2} isBasket />
        <TransactionCard transaction={{}} index={3} />
      </Case>
      <Case name="BeneficiaryTable">
        <BeneficiaryTable accountNumber="22233222036701" ifsc="SAHB0000777" />
      </Case>
    </>
  );
}

/**
 * The negative margin widens the cards by Space.S7 on either side, beyond the content edge of the
 * case, and the gap of 0 lets them touch.
 */
const styles = StyleSheet.create({ cards: { gap: 0, marginHorizontal: -Space.S7 } });
