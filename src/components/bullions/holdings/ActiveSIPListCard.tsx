import { useNavigation } from '@react-navigation/native';
import { Fragment, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BullionSubscription, PartnerId } from '@/api/bullionRecords';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { DashLine } from '@/components/common/text/DashLine';
import { heldWeight } from '@/store/bullions/orderedWeight';
import { sameId } from '@/store/bullions/sameId';
import { activeSipsOf, cancelledSipsOf, selectSubscriptionPlans } from '@/store/bullions/selectors';
import { useAppSelector } from '@/store/store';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { capitalize } from '@/utils/text';
import { endings, findUncertainEnding } from '../sips/endings';
import { useSipList } from '../sips/sipList';
import { CancelledSIPNotice } from './CancelledSIPNotice';
import { StartSIPCard } from './StartSIPCard';

interface Props {
  productId: PartnerId;
  productCode: string;
  /** Only the dashboard offers new SIPs. */
  source?: 'dashboard' | 'portfolio';
}

const { Title, Compact } = TextStyles;
const SIZES = {
  dashboard: {
    heading: Title['2XS'],
    plan: Compact.Regular.S,
    payment: Compact.Regular.M,
    card: { gap: Space.S8, paddingVertical: Space.S9 },
  },
  portfolio: {
    heading: Title['3XS'],
    plan: Compact.Regular.XS,
    payment: Compact.Regular.S,
    card: { gap: Space.S7, paddingVertical: Space.S8 },
  },
} as const;

/** The user's SIPs in one metal. */
export function ActiveSIPListCard({ productId, productCode, source = 'dashboard' }: Props) {
  const { theme } = useTheme();
  const sips = useSipList();
  const subscriptions = activeSipsOf(productId, sips);
  const cancelledSubscriptions = cancelledSipsOf(productId, sips);
  const isHeld = useAppSelector(({ bullions }) => heldWeight(bullions, productCode) > 0);
  const isLoaded = useAppSelector(({ bullions }) => bullions.hasLoadedSubscriptions);
  const count = subscriptions.length;
  const hasUncertain = useSyncExternalStore(endings.onChange, () =>
    subscriptions.some((sip) => findUncertainEnding(sip.subscription_id)),
  );
  const isInvited = isLoaded && count === 0 && isHeld && source === 'dashboard';
  if (count === 0 && cancelledSubscriptions.length === 0 && !isInvited) return null;

  const size = SIZES[source];
  const have = hasUncertain ? 'may have' : 'have';
  return (
    <View style={styles.column}>
      {isInvited && <StartSIPCard productCode={productCode} />}
      {count > 0 && (
        <View style={[styles.card, size.card, { borderColor: Color.Stroke.default[theme] }]}>
          <Text role="heading" defaultStyle={size.heading}>
            {`You ${have} ${count} active SIP${count > 1 ? 's' : ''}`}
          </Text>
          {subscriptions.map((sip) => (
            <Fragment key={sip.subscription_id}>
              <DashLine />
              <SIPListItem sip={sip} source={source} />
            </Fragment>
          ))}
          {source === 'dashboard' && <StartSIPAction productId={productId} sips={subscriptions} />}
        </View>
      )}
      {cancelledSubscriptions.map((sip) => (
        <CancelledSIPNotice key={sip.subscription_id} sip={sip} />
      ))}
    </View>
  );
}

interface ItemProps extends Required<Pick<Props, 'source'>> {
  sip: BullionSubscription;
}

function SIPListItem({ sip, source }: ItemProps) {
  const navigation = useNavigation();
  const { subscription_id: subscriptionId, plan_name, amount, next_sip_date: nextDate } = sip;
  const mayHaveEnded = useSyncExternalStore(
    endings.onChange,
    () => findUncertainEnding(subscriptionId) !== undefined,
  );
  const nextPayment =
    nextDate && nextDate !== '-' ? `Next payment on ${nextDate.replaceAll('-', '/')}` : MISSING;
  return (
    <Touchable
      onPress={() => navigation.navigate('BullionProductDetailsScreen', { subscriptionId })}
      style={styles.item}
    >
      <View style={styles.texts}>
        <Text defaultStyle={SIZES[source].plan} color="mid">
          {`${capitalize(plan_name)} · ${formatRupees(amount)}`}
        </Text>
        <Text defaultStyle={SIZES[source].payment}>
          {mayHaveEnded ? 'May have been stopped' : nextPayment}
        </Text>
      </View>
      <Svg icon="arrow-narrow-right" />
    </Touchable>
  );
}

interface ActionProps extends Pick<Props, 'productId'> {
  sips: readonly BullionSubscription[];
}

/** Offers the first plan that the user has no SIP in. */
function StartSIPAction({ productId, sips }: ActionProps) {
  const navigation = useNavigation();
  const { plans } = useAppSelector(selectSubscriptionPlans(productId));
  const plan = plans.find(({ plan_id }) => !sips.some((sip) => sameId(sip.plan_id, plan_id)));
  if (!plan) return null;

  const { interval_type: mode } = plan;
  return (
    <RegularButton
      size="M"
      style="secondary"
      label="Start a new SIP"
      onPress={() =>
        navigation.navigate('BullionsSIPInvestmentScreen', mode ? { mode } : undefined)
      }
    />
  );
}

const styles = StyleSheet.create({
  column: { gap: Space.S7 },
  card: { paddingHorizontal: Space.S7, borderWidth: 1, borderRadius: Radius.XL },
  item: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  texts: { flex: 1, gap: Space.S3 },
});
