import { useState } from 'react';
import type { UserStateName } from '@/constants/userStates';

/** What the host said of an asset's orders in one load: what was loaded apart may contradict itself. */
export interface HostOrders<Order> {
  /** Where the newest one stands. Empty if that isn't known. */
  state: UserStateName | '';
  /** Absent if they could not be loaded. */
  orders?: readonly Order[];
}

/**
 * An asset's orders as they were when its last load had ended. While the next one is running, half of it would
 * contradict the other half.
 */
export function useHostOrders<Order>(
  { state, orders }: HostOrders<Order>,
  isLoading: boolean,
): HostOrders<Order> {
  const [last, setLast] = useState<HostOrders<Order>>({ state: '' });
  if (isLoading || (last.state === state && last.orders === orders)) return last;
  const current = { state, orders };
  setLast(current);
  return current;
}
