import { askUser } from '../askUser';
import { confirmAnother, ordersIn } from './beforeAnother';
import type { Fact } from './payment';

jest.mock('../askUser', () => ({ askUser: jest.fn(async () => true) }));

beforeEach(() => jest.mocked(askUser).mockClear());

const CLOSED: Fact[] = [{ type: 'opened' }, { type: 'closed', how: 'byUser' }];
const DECLINED: Fact[] = [{ type: 'opened' }, { type: 'closed', how: 'failed' }];
const TRANSFER: Fact[] = [{ type: 'transferAwaited' }];

const BESIDE_TRANSFER = 'You have ordered by bank transfer';
const APPROVED = 'Did you pay for your last order of A?';

test.each([
  ['declined', [DECLINED], []],
  ['closed', [CLOSED], [APPROVED]],
  ['by transfer', [TRANSFER], [BESIDE_TRANSFER]],
  ['by transfer, and then closed', [[...TRANSFER, ...CLOSED]], [BESIDE_TRANSFER, APPROVED]],
  ['by transfer, and another closed', [TRANSFER, CLOSED], [APPROVED]],
])('after an order that was %s, another leads to these questions', async (_, all, questions) => {
  const now = Date.now();
  const records = all.map((facts, index) => ({
    ...{ id: String(index), startedAt: now, stage: 'payable', name: 'A' },
    facts: facts.map((fact) => ({ ...fact, at: now })),
  }));
  const journal = { find: jest.fn(), ask: jest.fn(), receive: jest.fn() };
  expect(await confirmAnother(journal, ordersIn(records))).toBe(true);
  expect(jest.mocked(askUser).mock.calls.map(([title]) => title)).toEqual(questions);
});
