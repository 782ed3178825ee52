import { family } from '../family';

/** US stocks. */
export const usStocks = family();
