import { useRoute } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { ProcessingLine } from '@/components/common/loading/ProcessingLine';
import { PaymentNotice } from '@/components/common/payment/PaymentNotice';
import { Screen } from '@/components/common/Screen';
import { FailedView, LoadingView } from '@/components/common/StateViews';
import { AlertText } from '@/components/common/text/AlertText';
import { canBePaid } from '@/components/unlistedEquity/orders/standing';
import { useIsReadable } from '@/hooks/useIsReadable';
import { paymentNotice } from '@/services/payments/payment';
import type { RouteOf } from '@/services/routeParams';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { PaymentLogo } from './PaymentLogo';
import { PaymentModeList } from './PaymentModeList';
import { modesOfOrder, usePaymentMode } from './paymentModes';
import type { PaymentParams } from './paymentParams';
import { RegisteredAccount } from './RegisteredAccount';
import { usePayment } from './usePayment';

/** How long a screen takes to slide in, in milliseconds. */
const SLIDE_MS = 300;

/** Takes the payment for a signed order of unlisted shares. */
export function PaymentModeScreen() {
  const params: PaymentParams = useRoute<RouteOf<'PaymentModeScreen'>>().params ?? {};
  const amount = params.amount ?? 0;
  const [paymentType, setPaymentType] = usePaymentMode(amount);
  const payment = usePayment(params);
  const { orderDetails, isLoading, reload, createOrder, deny, step, record } = payment;
  const isBusy = step.name === 'busy';
  const isProcessing = step.name === 'longCheckout';
  const notice = record && !isProcessing ? paymentNotice(record) : undefined;
  const isPayable = !record || canBePaid(record);
  const hasButton = isPayable || notice?.name === 'unconfirmed';
  // It comes up where the signing page or a notice had its button.
  const isReadable = useIsReadable(!isBusy && hasButton, SLIDE_MS);

  if (isBusy) {
    return (
      <Screen hasHeader scrolls={false} style={styles.busy}>
        <ActivityIndicator size="large" color={legacyColors.secondary} aria-label="Loading" />
        <AlertText
          role="status"
          defaultStyle={TextStyles.Paragraph.Regular.S}
          style={styles.centred}
        >
          {notice?.name === 'unconfirmed'
            ? 'Confirming your payment'
            : 'Redirecting to payment page'}
        </AlertText>
      </Screen>
    );
  }

  const pay = () => void createOrder(paymentType);
  const unread = hasButton && !isReadable && styles.unread;

  // Until that payment is clear there is no way to pay to choose.
  if (isProcessing) {
    return (
      <Screen hasHeader style={styles.status}>
        <ProcessingLine />
        <RegularButton
          size="M"
          style="secondary"
          label="The payment page has closed"
          onPress={payment.uncover}
        />
      </Screen>
    );
  }
  if (record && notice) {
    return (
      <Screen hasHeader style={[styles.status, unread]}>
        <PaymentNotice payment={record} onConfirm={pay} onDeny={deny} />
      </Screen>
    );
  }

  if (!orderDetails && !isLoading) {
    return (
      <Screen hasHeader scrolls={false}>
        <FailedView title="We could not load your order" onRetry={reload} />
      </Screen>
    );
  }

  return (
    <Screen
      hasHeader
      style={styles.content}
      footer={isPayable && <RegularButton size="M" label="Pay Now" onPress={pay} />}
      footerStyle={unread}
    >
      <View style={styles.modes}>
        <View style={styles.header}>
          <PaymentLogo width={120} height={80} />
          <Text role="heading" defaultStyle={TextStyles.Compact.Bold.M}>
            Select Payment Mode
          </Text>
        </View>
        {orderDetails ? (
          <PaymentModeList
            modes={modesOfOrder(orderDetails)}
            amount={amount}
            selected={paymentType}
            onSelect={setPaymentType}
          />
        ) : (
          <View style={styles.loading}>
            <LoadingView />
          </View>
        )}
      </View>
      <RegisteredAccount
        accountNumber={orderDetails?.accountNumber}
        bankName={params.userKycData?.bankName}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  busy: { alignItems: 'center', justifyContent: 'center', gap: Space.S7, padding: Space.S7 },
  centred: { textAlign: 'center' },
  status: { gap: Space.S7, padding: Space.S7 },
  content: { gap: Space.S9, padding: Space.S7, paddingTop: Space.S5 },
  modes: { gap: Space.S7 },
  header: { alignItems: 'center' },
  // The height of three modes, so that the page stays in place when they arrive.
  loading: { height: 160 },
  unread: { pointerEvents: 'none' },
});
