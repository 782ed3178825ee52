import type { Order } from '../orders';
import type { Person } from '../people';
import { part } from '../state';

/** Oldest first. */
export const bondOrdersOf = part((_: Person): Order[] => []);
