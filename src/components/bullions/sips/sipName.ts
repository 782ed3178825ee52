import { formatRupees } from '@/utils/money';

export interface SipName {
  planName: string;
  productName: string;
  /** In rupees. */
  amount: number;
}

/** As its user knows it, such as "weekly gold SIP of ₹500". */
export const sipNameOf = ({ planName, productName, amount }: SipName): string =>
  `${planName.toLowerCase()} ${productName.toLowerCase()} SIP of ${formatRupees(amount)}`;
