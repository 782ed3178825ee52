import type { PartnerId } from '@/api/bullionRecords';
import type { Progress, Restart } from '@/services/journal/createJournal';
import type { WeightChange } from '@/store/bullions/orderedWeight';
import type { Result } from './result';
import {
  notSoldResult,
  type Sold,
  soldResult,
  unconfirmedPayoutResult,
  unconfirmedSaleResult,
  unpaidResult,
} from './saleResults';

type Stage =
  /** The partner has been told to carry it out. */
  | 'executing'
  /** It may have been carried out. */
  | 'uncertain'
  /** The partner has long had no word of it, and the user knows. If it turns up, it must be paid out. */
  | 'missing'
  /** It has been carried out, and the payout is being requested. */
  | 'sold'
  | 'ended';

/** All that is known of a sale of gold or silver. */
export interface Sale extends Progress, Sold {
  stage: Stage;
  orderId: PartnerId;
  productCode: string;
  /** The user's holding before and after it. */
  weights?: WeightChange;
  /** A payout request may have reached the partner, which turns down what it has already paid out. */
  mayBePaidOut?: boolean;
  /** The user knows that the payout is outstanding. */
  isOutstanding?: boolean;
  untold?: Result;
}

export type SaleEvent =
  | { type: 'executed' }
  | { type: 'notExecuted' }
  /** The partner would list it as carried out by now. */
  | { type: 'notFound' }
  /** The response is late or lost. */
  | { type: 'executionLost' }
  /** A payout is about to be requested. */
  | { type: 'requestPayout' }
  | { type: 'paidOut' }
  /** `mayBePaidOut` if an earlier request may have been carried out. */
  | { type: 'payoutRefused'; mayBePaidOut: boolean }
  /** It has to be requested again. `mayBePaidOut` if one of the requests may have been carried out. */
  | { type: 'payoutLost'; mayBePaidOut: boolean }
  | Restart;

/** Whether nobody knows yet if it has been carried out. */
export const mayBeSold = ({ stage }: Sale): boolean =>
  stage === 'executing' || stage === 'uncertain';

/** What an event makes of a sale. One that comes too late changes nothing. */
export function nextSale(sale: Sale, event: SaleEvent): Sale {
  const { stage, isOutstanding, untold } = sale;
  const isOpen = mayBeSold(sale);
  const isSold = stage === 'sold';
  switch (event.type) {
    case 'executed':
      if (!isOpen && stage !== 'missing') return sale;
      return { ...sale, stage: 'sold', untold: soldResult(sale) };
    case 'notExecuted':
      if (stage === 'missing') return { ...sale, stage: 'ended' };
      return isOpen ? { ...sale, stage: 'ended', untold: notSoldResult(sale) } : sale;
    case 'notFound':
      return isOpen ? { ...sale, stage: 'missing', untold: notSoldResult(sale) } : sale;
    case 'executionLost':
      if (stage !== 'executing') return sale;
      return { ...sale, stage: 'uncertain', untold: unconfirmedSaleResult(sale) };
    case 'restart':
      if (stage !== 'executing' && sale.mayBePaidOut) return sale;
      // With a full storage, the phone has forgotten what it requested.
      return { ...sale, stage: stage === 'executing' ? 'uncertain' : stage, mayBePaidOut: true };
    case 'requestPayout':
      return isSold && !sale.mayBePaidOut ? { ...sale, mayBePaidOut: true } : sale;
    case 'paidOut':
      if (!isSold) return sale;
      return { ...sale, stage: 'ended', untold: isOutstanding ? soldResult(sale) : untold };
    case 'payoutRefused':
      if (!isSold) return sale;
      if (!event.mayBePaidOut) return { ...sale, stage: 'ended', untold: unpaidResult(sale) };
      return {
        ...sale,
        stage: 'ended',
        untold: isOutstanding ? untold : unconfirmedPayoutResult(sale),
      };
    case 'payoutLost': {
      if (!isSold) return sale;
      const { mayBePaidOut } = event;
      return isOutstanding
        ? { ...sale, mayBePaidOut }
        : { ...sale, mayBePaidOut, isOutstanding: true, untold: unconfirmedPayoutResult(sale) };
    }
  }
}
