import { sortNewestFirst } from './sortNewestFirst';

test('the newest comes first, one without a valid date last', () => {
  const dates = ['2026-02-01T09:00:00Z', undefined, '2026-03-01T09:00:00Z', 'soon', '2025-12-31'];
  const records = dates.map((createdAt) => ({ createdAt }));
  expect(sortNewestFirst(records).map(({ createdAt }) => createdAt)).toEqual([
    '2026-03-01T09:00:00Z',
    '2026-02-01T09:00:00Z',
    '2025-12-31',
    undefined,
    'soon',
  ]);
});
