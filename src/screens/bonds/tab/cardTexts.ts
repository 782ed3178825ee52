import type { AssetRecord } from '@/api/bondRecords';
import { formatDate } from '@/utils/dates';

const DATE_FORMAT = 'Do MMM YYYY';

export function typeLabel({ productType = '', product }: AssetRecord): string {
  const type = productType.toUpperCase();
  if (type === 'IPO') return 'NCD IPO';
  if (type === 'BONDS') return product.includes('ptc') ? 'PTC' : 'BOND';
  return type;
}

export interface CardDate {
  label: string;
  date: string;
}

export function datesOf({
  productType,
  openDate,
  closeDate,
  maturityDate,
}: AssetRecord): CardDate[] {
  if (productType !== 'ipo') {
    return [{ label: 'Maturity Date:', date: formatDate(maturityDate, 'MM/DD/YYYY', DATE_FORMAT) }];
  }
  return [
    { label: 'Open Date:', date: formatDate(openDate, 'ISO', DATE_FORMAT) },
    { label: 'Close Date:', date: formatDate(closeDate, 'ISO', DATE_FORMAT) },
  ];
}

export function mldReturns({ minReturns, maxReturns }: AssetRecord) {
  const floor = minReturns ? `be below ${minReturns}% and ` : '';
  return {
    value: `${minReturns ? `${minReturns}% - ` : 'Upto '}${maxReturns ?? 'NA'}%`,
    info: `The returns on the MLD cannot ${floor}exceed ${maxReturns ?? ''}% irrespective of Nifty 50 Index Returns.`,
  };
}

export function mldMultiplier({ multiplier }: AssetRecord) {
  const times = `${multiplier ?? ''}x`;
  return {
    value: `${times} of Nifty 50 Index Returns`,
    info: `The returns on the Underlying Asset (in this case Nifty 50 Index) will be multiplied by ${times} to arrive at the returns of the MLD.`,
  };
}
