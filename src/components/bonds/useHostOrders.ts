import { useState } from 'react';
import type { HostOrders } from './orders/standing';

/**
 * An asset's orders as they were when its last load had ended. While the next one is running, half of it would
 * contradict the other half.
 */
export function useHostOrders({ state, orders }: HostOrders, isLoading: boolean): HostOrders {
  const [last, setLast] = useState<HostOrders>({ state: '' });
  if (isLoading || (last.state === state && last.orders === orders)) return last;
  const current = { state, orders };
  setLast(current);
  return current;
}
