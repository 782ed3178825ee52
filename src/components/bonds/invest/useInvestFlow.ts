import { useEffect, useState, useSyncExternalStore } from 'react';
import { useFlowState } from '@/hooks/useFlowState';
import { useIsCovered } from '@/hooks/useIsCovered';
import { assetState, findFailedBesideOlder, noteListed } from '@/services/payments/assetOrders';
import { isUnsettled } from '@/services/payments/payment';
import { bondOrders, keepTransfers, ordersOf } from '../orders/bondOrders';
import { findOpenOrders, knownOrders } from '../orders/standing';
import type { FlowOptions } from './flowOptions';
import { createInvestFlow } from './investFlow';
import type { InvestPage } from './investState';
import { canStart, type InvestStep, isPaying } from './investStep';

export function useInvestFlow(page: Omit<InvestPage, 'isCovered'>, options: FlowOptions) {
  const { host } = page;
  const isCovered = useIsCovered();
  const { step, state } = useFlowState<InvestStep, InvestPage>(
    { name: 'ready' },
    { ...page, isCovered },
  );
  const [flow] = useState(() => createInvestFlow(state, options));

  const all = useSyncExternalStore(bondOrders.onChange, bondOrders.list);
  const { product, displayName } = page.asset;
  const records = all.filter((record) => record.product === product);
  const unsettled = records.filter((record) => isUnsettled(record)).map(({ id }) => id);
  const unsettledIds = unsettled.join();
  // The clean-up runs when one of them has ended, whichever page began it.
  useEffect(() => (unsettledIds ? flow.onOrderSettled : undefined), [unsettledIds, flow]);

  useEffect(() => {
    const loaded = knownOrders(ordersOf(product), host);
    void noteListed(bondOrders, loaded);
    keepTransfers({ product, displayName }, loaded);
  }, [product, displayName, host]);

  const known = knownOrders(records, host);
  return {
    flow,
    step,
    isBuying: !canStart(step),
    known,
    openOrders: isPaying(step) ? [] : findOpenOrders(known),
    failedOrder: isPaying(step) ? undefined : findFailedBesideOlder(known),
    /** Where the asset's orders stand, for its state card. A payment is about to say more. */
    shownState: isPaying(step) ? '' : assetState(known),
  };
}
