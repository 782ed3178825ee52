import { formatRupees } from '@/utils/money';

/** "₹ 1,00,000", as the bond pages and the invest sheets write it; "--" if missing. */
export const formatMoney = (amount: number | undefined) => formatRupees(amount, { space: true });
