import type { AssetOrder } from '@/services/payments/assetOrders';
import { orderedOn } from '@/services/payments/orderedOn';
import { WarningNotice } from '../WarningNotice';

/** For an order that has come to nothing beside one that is paid. */
export const FailedOrderNotice = ({ order: { listed, record } }: { order: AssetOrder }) => (
  <WarningNotice
    title="Sorry, your last order is not placed."
    text={`${orderedOn(listed?.orderedAt ?? record?.startedAt)}We have not received a payment for it.`}
  />
);
