import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { AnalyticsService } from '@/services/AnalyticsService';
import type { RouteParams } from '@/services/routeParams';
import { Text, TextStyles } from '@/theme/typography';
import { ConsentSheet } from '../details/purchase/sheets/ConsentSheet';

interface Props extends Omit<RouteParams['PaymentModeScreen'], 'orderId' | 'isin'> {
  /** The share's ISIN. */
  product: string;
  showModal: boolean;
  setShowModal(isShown: boolean): void;
}

const RISKS = [
  {
    heading: 'Market Risk',
    text: 'The value of unlisted shares can fall as well as rise, and you may lose some or all of your capital. Invest only a limited amount, which you can afford to lose.',
  },
  {
    heading: 'Liquidity Risk',
    text: 'Unlisted shares are illiquid. They are not traded on a stock exchange, and you may be unable to sell them until the business exits through a listing or a sale.',
  },
  {
    heading: 'Performance',
    text: "The company's forward-looking statements, including its forecasts and plans, are speculative. Its actual results may differ materially from them.",
  },
  {
    heading: 'Tax',
    text: 'You are responsible for the taxes on any dividends and gains from your investment. Please consult a tax advisor about your own circumstances.',
  },
];

/** The general disclaimer for unlisted shares, which leads straight to the payment. */
export function EquityConsentModal({ product, showModal, setShowModal, ...payment }: Props) {
  const navigation = useNavigation();

  function handleModalClose() {
    AnalyticsService.logEvent({ eventName: ANALYTICS_EVENTS.US_Transaction_Risk_Close.eventName });
    setShowModal(false);
  }

  const logInvest = () =>
    AnalyticsService.logEvent({ eventName: ANALYTICS_EVENTS.US_Transaction_Risk_Invest.eventName });

  function openPayment() {
    setShowModal(false);
    navigation.navigate('PaymentModeScreen', payment);
  }

  return (
    <ConsentSheet
      isOpen={showModal}
      product={product}
      type="obTransaction"
      acceptLabel="Invest"
      onAccept={logInvest}
      onConsent={openPayment}
      onClose={handleModalClose}
      onBack={() => setShowModal(false)}
    >
      <Text role="heading" defaultStyle={TextStyles.Title['3XS']}>
        Disclaimer for Unlisted Shares
      </Text>
      <Text color="mid" defaultStyle={TextStyles.Paragraph.Regular.S}>
        By using our website or app, you acknowledge and accept the following risks of investing in
        unlisted equities through Parvel Money.
      </Text>
      {RISKS.map(({ heading, text }) => (
        <View key={heading}>
          <Text role="heading" defaultStyle={TextStyles.Paragraph.Semibold.S}>
            {heading}
          </Text>
          <Text color="mid" defaultStyle={TextStyles.Paragraph.Regular.S}>
            {text}
          </Text>
        </View>
      ))}
      <Text color="mid" defaultStyle={TextStyles.Paragraph.Regular.S}>
        You agree to hold Parvel Money harmless for any loss that arises from these risks.
      </Text>
    </ConsentSheet>
  );
}
