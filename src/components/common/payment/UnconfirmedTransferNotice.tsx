import { orderedOn } from '@/services/payments/orderedOn';
import { WarningNotice } from '../WarningNotice';

/** For an order whose host hasn't confirmed yet that it awaits a bank transfer. */
export const UnconfirmedTransferNotice = ({ orderedAt }: { orderedAt?: number }) => (
  <WarningNotice
    title="You have chosen a bank transfer"
    text={`${orderedOn(orderedAt)}We are still waiting for its confirmation, and will tell you when you can transfer the amount. Please do not pay for this order in any other way.`}
  />
);
