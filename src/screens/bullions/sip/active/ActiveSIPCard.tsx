import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BullionSubscription } from '@/api/bullionRecords';
import type { Result } from '@/components/bullions/orders/result';
import { endings, endSip, findUncertainEnding } from '@/components/bullions/sips/endings';
import { readOthers } from '@/components/bullions/sips/sipList';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Card } from '@/components/common/Card';
import { Svg } from '@/components/common/Svg';
import { AlertCard } from '@/components/common/sheets/AlertCard';
import { DashLine } from '@/components/common/text/DashLine';
import { Figure } from '@/components/common/text/Figure';
import { useAction } from '@/hooks/useAction';
import { selectPlan } from '@/store/bullions/selectors';
import { useAppSelector } from '@/store/store';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatDate } from '@/utils/dates';
import { formatRupees } from '@/utils/money';
import { joinLastWords } from '@/utils/text';
import { sipModeOf } from '../sipMode';
import { getPaymentSchedule } from './getPaymentSchedule';

interface Props {
  subscription: Partial<BullionSubscription>;
  productName: string;
  /** Called when the SIP has been ended, or couldn't be. */
  onResult(result: Result): Promise<unknown>;
}

/** The schedule of an active SIP, and the button that ends it. */
export function ActiveSIPCard({ subscription, productName, onResult }: Props) {
  const { theme } = useTheme();
  const {
    subscription_id: subscriptionId = '',
    plan_id = '',
    plan_name = '',
    amount = 0,
  } = subscription;
  const { plan } = useAppSelector(selectPlan(plan_id));
  const [isAsking, setIsAsking] = useState(false);
  const planName = plan.plan_name ?? plan_name;
  const [end, isEnding] = useAction(async () => {
    setIsAsking(false);
    const others = readOthers(subscription);
    await endSip({ subscriptionId, planName, productName, amount, ...others }, onResult);
  });
  const uncertainId = useSyncExternalStore(
    endings.onChange,
    () => findUncertainEnding(subscriptionId)?.id,
  );
  const mayHaveEnded = uncertainId !== undefined;
  useEffect(() => {
    if (uncertainId) void endings.ask(uncertainId); // the next question may be minutes away
  }, [uncertainId]);

  const { paymentDay, nextPayment } = getPaymentSchedule(
    subscription.next_sip_date,
    sipModeOf(plan.interval_type),
  );
  const figures = [
    { label: 'SIP Amount', value: formatRupees(amount, { style: 'plain' }) },
    { label: 'Payment Day', value: paymentDay },
    {
      label: 'SIP Start Date',
      value: formatDate(subscription.start_date, 'DD-MM-YYYY', 'DD MMM YYYY'),
    },
    { label: 'Next Payment Date', value: nextPayment },
  ];

  return (
    <Card>
      <View style={styles.row}>
        <Text defaultStyle={TextStyles.Compact.Semibold.M} style={styles.text}>
          {mayHaveEnded
            ? joinLastWords(`Your ${plan_name} SIP may have been stopped`)
            : `Your ${plan_name} SIP is active`}
        </Text>
        {mayHaveEnded ? (
          <Svg icon="info-circle" stroke={Color.Icon.validation.warning[theme]} />
        ) : (
          <Svg icon="check-circle" stroke={Color.Icon.validation.success[theme]} />
        )}
      </View>
      <DashLine containerStyle={styles.line} />
      <View style={styles.figures}>
        {figures.map((figure) => (
          <Figure
            key={figure.label}
            {...figure}
            labelStyle={TextStyles.Compact.Regular.S}
            style={styles.figure}
          />
        ))}
      </View>
      <DashLine containerStyle={styles.line} />
      <RegularButton
        size="M"
        label="End SIP"
        disabled={isEnding}
        showActivityIndicator={isEnding}
        onPress={() => setIsAsking(true)}
      />
      <AlertCard
        showAlert={isAsking}
        title="Are you sure you want to end this SIP?"
        message={`This will end your automatic ${planName} investments, but the amount you've already invested will remain in your portfolio.`}
        secondaryAction="End SIP"
        secondaryActionCallback={end}
        primaryAction="Continue SIP"
        primaryActionCallback={() => setIsAsking(false)}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S5 },
  text: { flex: 1 },
  line: { flex: 0 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Space.S7 },
  figure: { width: '50%' },
});
