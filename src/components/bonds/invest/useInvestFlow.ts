import { useEffect, useState, useSyncExternalStore } from 'react';
import { useFlowState } from '@/hooks/useFlowState';
import { useIsCovered } from '@/hooks/useIsCovered';
import { useToday } from '@/hooks/useToday';
import { bondOrders, ordersOf } from '../orders/bondOrders';
import { assetState, findOpenOrders, isShown, isUnsettled } from '../orders/standing';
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

  const today = useToday();
  const all = useSyncExternalStore(bondOrders.onChange, bondOrders.list);
  const { product } = page.asset;
  const records = all.filter((record) => record.product === product);
  const unsettled = records.filter((record) => isUnsettled(record)).map(({ id }) => id);
  const unsettledIds = unsettled.join();
  // The clean-up runs when one of them has ended, whichever page began it.
  useEffect(() => (unsettledIds ? flow.onOrderSettled : undefined), [unsettledIds, flow]);

  useEffect(() => {
    for (const record of ordersOf(product)) {
      if (isShown(record, host)) void bondOrders.receive(record.id, { type: 'shown' });
    }
  }, [product, host]);

  const openOrders = findOpenOrders(records, host, today);
  return {
    flow,
    step,
    isBuying: !canStart(step),
    openOrders: isPaying(step) ? [] : openOrders,
    /** Where the asset's orders stand, for its state card. A payment is about to say more. */
    shownState: isPaying(step) ? '' : assetState(records, host),
  };
}
