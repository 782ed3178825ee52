import { useSyncExternalStore } from 'react';
import type { BullionAccount } from '@/components/bullions/useBullionAccount';
import { shareOrders } from '@/components/unlistedEquity/orders/shareOrders';
import { shownOrder } from '@/components/unlistedEquity/orders/standing';
import { investedProducts } from '@/store/bullions/orderedWeight';
import { type Availability, availabilityOf } from '@/store/cachedLists';
import { selectFdPortfolio } from '@/store/fd';
import type { RootState } from '@/store/rootReducer';
import { useAppSelector } from '@/store/store';
import {
  selectUnlistedEquities,
  selectUnlistedPortfolio,
  selectUnlistedTransactions,
} from '@/store/unlistedEquities';
import { type ShareOrder, singleShareOrders } from './transactions/shareOrders';

interface OwnProduct {
  /** Whether it is known what the user holds. */
  availability: Availability;
  isHeld: boolean;
}

export const PRODUCT_NAMES = {
  metals: 'gold & silver',
  shares: 'unlisted shares',
  deposits: 'fixed deposits',
} as const;

export type ProductKey = keyof typeof PRODUCT_NAMES;
export type OwnProducts = Record<ProductKey, OwnProduct>;

const KEYS = Object.keys(PRODUCT_NAMES) as ProductKey[];

export const productsWith = (products: OwnProducts, availability: Availability): ProductKey[] =>
  KEYS.filter((key) => products[key].availability === availability);

export const sharesInvested = (state: RootState): number =>
  selectUnlistedPortfolio(state).cumulative?.amountInvested ?? 0;
export const depositsInvested = (state: RootState): number =>
  selectFdPortfolio(state).totalInvestedAmount?.amount ?? 0;

/** Of a user who holds nothing, the orders must be known too. */
export function sharesAvailability(state: RootState): Availability {
  const areEmpty = sharesInvested(state) === 0;
  const keys = areEmpty ? ['portfolio', 'transactions'] : ['portfolio'];
  return availabilityOf(state.unlistedEquities, keys, { areEmpty });
}
export function depositsAvailability(state: RootState): Availability {
  const areEmpty = depositsInvested(state) === 0;
  const keys = areEmpty ? ['fdPortfolio', 'fdTransactions'] : ['fdPortfolio'];
  return availabilityOf(state.fd, keys, { areEmpty });
}

export const shareOrdersAvailability = ({ unlistedEquities }: RootState): Availability =>
  availabilityOf(unlistedEquities, ['transactions'], {
    areEmpty: unlistedEquities.transactions.length === 0,
  });
export const depositListAvailability =
  (key: 'fdHoldings' | 'fdTransactions') =>
  ({ fd }: RootState): Availability =>
    availabilityOf(fd, [key], { areEmpty: fd[key].length === 0 });

function metalsAvailability({ isLoading, hasFailed }: BullionAccount): Availability {
  if (isLoading) return 'loading';
  return hasFailed ? 'failed' : 'known';
}

export function useOwnProducts(metalsAccount: BullionAccount): OwnProducts {
  return {
    metals: {
      availability: metalsAvailability(metalsAccount),
      isHeld: useAppSelector(({ bullions }) => investedProducts(bullions).length > 0),
    },
    shares: {
      availability: useAppSelector(sharesAvailability),
      isHeld: useAppSelector((state) => sharesInvested(state) !== 0),
    },
    deposits: {
      availability: useAppSelector(depositsAvailability),
      isHeld: useAppSelector((state) => depositsInvested(state) !== 0),
    },
  };
}

/** The user's orders of single shares. */
export function useShareOrders(): ShareOrder[] {
  const orders = useAppSelector(selectUnlistedTransactions);
  const shares = useAppSelector(selectUnlistedEquities);
  const records = useSyncExternalStore(shareOrders.onChange, shareOrders.list);
  return singleShareOrders(orders, shares).map((order) => shownOrder(order, records));
}
