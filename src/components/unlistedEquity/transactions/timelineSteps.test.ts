/*
 * Checks how one step of an order's timeline turns into a state and a list of dates. The table
 * passes one step through at a time, and the last test covers steps without dates.
 */
import { timelineSteps } from './timelineSteps';

/**
 * The estimate is read month first: '03/04/2026' is 4 March, not 3 April.
 */
const ESTIMATED = 'Estimated: 04 Mar 2026';

// Upper and lower case make no difference to "inProgress" or to the title, but only the exact
// spelling "failed" gives the failed state.
test.each([
  ['Order Settled', 'Success', 'success', [ESTIMATED, 'Actual: 05 Mar 2026']],
  ['order settled', 'inProgress', 'waiting', [ESTIMATED]],
  ['Payment Received', 'failed', 'failed', ['05 Mar 2026']],
  ['Payment Received', 'FAILED', 'unknown', ['05 Mar 2026']],
  ['Payment Received', undefined, 'unknown', ['05 Mar 2026']],
])('the step %p with the status %p', (title, status, state, dates) => {
  const steps = timelineSteps({
    estimatedSettlementDate: '03/04/2026',
    timeline: { step: { title, status, timestamp: '2026-03-05T12:00:00' } },
  });
  // The array must hold exactly one step, but its key is not compared.
  expect(steps).toMatchObject([{ title, state, dates }]);
});

test('missing dates are left out', () => {
  // Step b is settled successfully, yet has neither an estimate nor a timestamp, so its list stays
  // empty too.
  const timeline = {
    a: { title: 'Order Created' },
    b: { title: 'Order Settled', status: 'success' },
  };
  expect(timelineSteps({ timeline }).map(({ dates }) => dates)).toEqual([[], []]);
});
