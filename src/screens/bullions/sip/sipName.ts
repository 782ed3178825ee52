export interface SipName {
  planName: string;
  productName: string;
}

/** As its user knows it, such as "weekly gold SIP". */
export const sipNameOf = ({ planName, productName }: SipName): string =>
  `${planName.toLowerCase()} ${productName.toLowerCase()} SIP`;
