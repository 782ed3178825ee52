import type { BullionAccount } from '@/components/bullions/useBullionAccount';
import type { Availability } from '@/store/cachedLists';
import { selectFdPortfolio, selectOwnDepositsAvailability } from '@/store/fd';
import type { RootState } from '@/store/rootReducer';
import { useAppSelector } from '@/store/store';
import {
  selectOwnSharesAvailability,
  selectUnlistedEquities,
  selectUnlistedPortfolio,
  selectUnlistedTransactions,
} from '@/store/unlistedEquities';
import { type ShareOrder, singleShareOrders } from './transactions/shareOrders';

interface OwnProduct {
  /** Whether it is known what the user holds. */
  availability: Availability;
  /** In rupees. */
  invested: number;
}

export const PRODUCT_NAMES = {
  metals: 'gold & silver',
  shares: 'unlisted shares',
  deposits: 'fixed deposits',
} as const;

export type ProductKey = keyof typeof PRODUCT_NAMES;
export type OwnProducts = Record<ProductKey, OwnProduct>;

export const productsWith = (products: OwnProducts, availability: Availability): ProductKey[] =>
  (['metals', 'shares', 'deposits'] as const).filter(
    (key) => products[key].availability === availability,
  );

const metalsInvested = ({ bullions }: RootState) => bullions.portfolio.ALL?.invested_amount ?? 0;
const sharesInvested = (state: RootState) =>
  selectUnlistedPortfolio(state).cumulative?.amountInvested ?? 0;
const depositsInvested = (state: RootState) =>
  selectFdPortfolio(state).totalInvestedAmount?.amount ?? 0;

/** Whether there is anything to sum up. Metals count by weight, since a gift costs nothing. */
export const holdsAnything = (state: RootState): boolean =>
  Boolean(state.bullions.portfolio.ALL?.total_quantity) ||
  sharesInvested(state) !== 0 ||
  depositsInvested(state) !== 0;

function metalsAvailability({ isLoading, hasFailed }: BullionAccount): Availability {
  if (isLoading) return 'loading';
  return hasFailed ? 'failed' : 'known';
}

export function useOwnProducts(metalsAccount: BullionAccount): OwnProducts {
  return {
    metals: {
      availability: metalsAvailability(metalsAccount),
      invested: useAppSelector(metalsInvested),
    },
    shares: {
      availability: useAppSelector(selectOwnSharesAvailability),
      invested: useAppSelector(sharesInvested),
    },
    deposits: {
      availability: useAppSelector(selectOwnDepositsAvailability),
      invested: useAppSelector(depositsInvested),
    },
  };
}

/** The user's orders of single shares. */
export function useShareOrders(): ShareOrder[] {
  const orders = useAppSelector(selectUnlistedTransactions);
  const shares = useAppSelector(selectUnlistedEquities);
  return singleShareOrders(orders, shares);
}
