import { useRoute } from '@react-navigation/native';
import { useSipList } from '@/components/bullions/sips/sipList';
import { FailedView, LoadingView } from '@/components/common/StateViews';
import type { RouteOf } from '@/services/routeParams';
import { sameId } from '@/store/bullions/sameId';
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
  const subscription = useSipList().find((sip) => sameId(sip.subscription_id, subscriptionId));
  const product = useAppSelector(({ bullions }) =>
    bullions.products.find(({ product_id }) => sameId(product_id, subscription?.product_id)),
  );
  const isLoading = useAppSelector(({ bullions }) => bullions.isFetchingSubscriptions);
  const { showResult, closeResult } = useResult(refreshSips);

  const productName = product?.name ?? '';
  const title = [capitalize(subscription?.plan_name), capitalize(productName), 'SIP'];

  return (
    <BullionScreen heading={<Titles title={title.filter(Boolean).join(' ')} />}>
      {subscription && <SipDetails {...{ subscription, productName }} onResult={showResult} />}
      {!subscription && isLoading && <LoadingView />}
      {!subscription && !isLoading && <FailedView onRetry={refreshSips} />}
      <PaymentStatusPopup ctaCallback={closeResult} />
    </BullionScreen>
  );
}
