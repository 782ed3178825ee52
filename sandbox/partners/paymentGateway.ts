import { family } from '../family';

/** The checkout of the bullion payments. */
export const paymentGateway = family();
