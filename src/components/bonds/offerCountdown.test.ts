import { offerCountdown } from './offerCountdown';

const NOW = new Date(2026, 5, 20, 0, 30).getTime();
const sentence = (deadline: string) =>
  `Finish your KYC ${deadline} and get upto 0.5% offer benefit on 1st investment.`;

test.each([
  ['2026-06-20T00:10:00', '0.5%', sentence('within 7 days')],
  ['2026-06-19T23:50:00', '0.5%', sentence('within 6 days')],
  ['2026-06-15', '0.5%', sentence('within 2 days')],
  ['2026-06-14T18:00:00', '0.5%', sentence('by today')],
  ['2026-06-13T18:00:00', '0.5%', undefined],
  ['2026-06-20', '', undefined],
  ['last week', '0.5%', undefined],
  [undefined, '0.5%', undefined],
])('signed up on %s, with a benefit of "%s"', (signedUpOn, benefit, expected) => {
  expect(offerCountdown(signedUpOn, benefit, NOW)).toBe(expected);
});
