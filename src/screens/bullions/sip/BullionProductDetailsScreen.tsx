import { useRoute } from '@react-navigation/native';
import { FailedView, LoadingView } from '@/components/common/StateViews';
import type { RouteOf } from '@/services/routeParams';
import { sameId } from '@/store/bullions/sameId';
import { selectSubscriptionById } from '@/store/bullions/selectors';
import { useAppSelector } from '@/store/store';
import { capitalize } from '@/utils/text';
import { BullionScreen } from '../parts/BullionScreen';
import { PaymentStatusPopup } from '../parts/PaymentStatusPopup';
import { Titles } from '../parts/Titles';
import { useResult } from '../parts/useResult';
import { SipDetails } from './active/SipDetails';
import { refreshSips } from './useSips';

/** A SIP: what it has invested, when it is debited, and its orders. */
export function BullionProductDetailsScreen() {
  const { subscriptionId = '' } = useRoute<RouteOf<'BullionProductDetailsScreen'>>().params ?? {};
  const subscription = useAppSelector(selectSubscriptionById(subscriptionId));
  const product = useAppSelector(({ bullions }) =>
    bullions.products.find(({ product_id }) => sameId(product_id, subscription.product_id)),
  );
  const isLoading = useAppSelector(({ bullions }) => bullions.isFetchingSubscriptions);
  const { showResult, closeResult } = useResult(refreshSips);

  const isKnown = subscription.subscription_id !== undefined;
  const productName = product?.name ?? '';
  const title = [capitalize(subscription.plan_name), capitalize(productName), 'SIP'];

  return (
    <BullionScreen heading={<Titles title={title.filter(Boolean).join(' ')} />}>
      {isKnown && <SipDetails {...{ subscription, productName }} onResult={showResult} />}
      {!isKnown && isLoading && <LoadingView />}
      {!isKnown && !isLoading && <FailedView onRetry={refreshSips} />}
      <PaymentStatusPopup ctaCallback={closeResult} />
    </BullionScreen>
  );
}
