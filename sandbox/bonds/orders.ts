import type { Person } from '../people';
import { part } from '../state';
import type { BondOrder } from './order';
import { pastOrders } from './pastOrders';

/** Oldest first. */
export const bondOrdersOf = part(({ name }: Person): BondOrder[] => pastOrders(name));
