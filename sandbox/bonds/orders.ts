import type { Person } from '../people';
import { stateFor } from '../state';
import type { BondOrder } from './order';
import { pastOrders } from './pastOrders';

/** Oldest first. */
export const bondOrdersOf = stateFor(({ name }: Person): BondOrder[] => pastOrders(name));
