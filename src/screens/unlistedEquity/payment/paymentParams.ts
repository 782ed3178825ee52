/*
 * Makes every route param of the payment screen optional for its users.
 */
import type { RouteParams } from '@/services/routeParams';

export type PaymentParams = Partial<RouteParams['PaymentModeScreen']>;
