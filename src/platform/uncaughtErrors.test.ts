import { surviveErrors } from './uncaughtErrors';

test('an uncaught error is fatal only while the app starts', () => {
  jest.useFakeTimers();
  const report = jest.fn();
  let handler = report;
  Object.assign(globalThis, {
    ErrorUtils: {
      getGlobalHandler: () => handler,
      setGlobalHandler: (next: typeof report) => {
        handler = next;
      },
    },
  });
  surviveErrors();
  jest.advanceTimersByTime(9000);
  handler('early', true);
  jest.advanceTimersByTime(1000);
  handler('late', true);
  expect(report.mock.calls).toEqual([
    ['early', true],
    ['late', false],
  ]);
});
