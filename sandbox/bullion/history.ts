import type { TradeSide, UnitType } from '@/api/bullionRecords';
import { DAY } from '../calendar';
import type { Person } from '../people';
import { GOLD, type Metal, pricesOf, SILVER } from './metals';
import { PLANS } from './plans';
import { quote } from './quote';
import { newSip, type Sip } from './sips';
import { newTrade, type Trade } from './trades';

type PastTrade = [
  daysAgo: number,
  side: TradeSide,
  metal: Metal,
  quantity: number,
  unit: UnitType,
  outcome?: 'FAILED',
];

interface PastSip {
  planId: string;
  amount: number;
  /** In days before today. */
  started: number;
  ended?: number;
}

interface History {
  trades: PastTrade[];
  sips: PastSip[];
}

const HISTORIES: Record<string, History> = {
  'Meera Nair': {
    trades: [
      [846.3, 'BUY', GOLD, 1000, 'A'],
      [790.8, 'BUY', GOLD, 1, 'W'],
      [702.4, 'BUY', GOLD, 10_000, 'A'],
      [655.1, 'BUY', SILVER, 100, 'W'],
      [540.6, 'BUY', GOLD, 2, 'W'],
      [433.2, 'SELL', GOLD, 0.75, 'W'],
      [388.7, 'BUY', SILVER, 5000, 'A'],
      [251.5, 'BUY', GOLD, 25_000, 'A', 'FAILED'],
      [251.49, 'BUY', GOLD, 25_000, 'A'],
      [96.9, 'SELL', SILVER, 2500, 'A'],
      [12.2, 'BUY', SILVER, 1500, 'A'],
    ],
    sips: [
      { planId: 'XAU-weekly', amount: 500, started: 411.4 },
      { planId: 'XAG-monthly', amount: 1000, started: 312.6 },
      { planId: 'XAG-daily', amount: 50, started: 58.3, ended: 9.1 },
    ],
  },
  'Arjun Mehta': {
    trades: [
      [134.6, 'BUY', GOLD, 5000, 'A'],
      [41.3, 'BUY', GOLD, 0.5, 'W'],
    ],
    sips: [],
  },
};

/** A user's seeded trades and SIPs; undefined if they have never traded. */
export function historyOf({ name }: Person): { trades: Trade[]; sips: Sip[] } | undefined {
  const history = Object.hasOwn(HISTORIES, name) ? HISTORIES[name] : undefined;
  if (!history) return undefined;
  const before = (days: number) => Math.floor(Date.now() - days * DAY);

  const trades = history.trades.map(([daysAgo, side, metal, quantity, unit, outcome]): Trade => {
    const at = before(daysAgo);
    const priced = quote(side, unit, quantity, pricesOf(metal)(at, side));
    const settled = { outcome: outcome ?? 'SUCCESS', at } as const;
    return { ...newTrade(metal, priced, at), confirmedAt: at, settled };
  });
  const sips = history.sips.flatMap(({ planId, amount, started, ended }) =>
    PLANS.filter((plan) => plan.plan_id === planId).map((plan) =>
      newSip({
        plan,
        amount,
        startedAt: before(started),
        endedAt: ended === undefined ? undefined : before(ended),
      }),
    ),
  );
  return { trades, sips };
}
