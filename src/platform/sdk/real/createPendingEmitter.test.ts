import { createPendingEmitter } from './createPendingEmitter';

test('all pushes that come while the app starts are kept, but not for whoever signs in later', () => {
  jest.useFakeTimers();
  const { emit, subscribe } = createPendingEmitter<string>();
  const received: string[] = [];
  emit('old');
  jest.advanceTimersByTime(30_000);
  emit('first');
  emit('second');
  subscribe((push) => received.push(push))();
  subscribe((push) => received.push(push));
  emit('third');
  expect(received).toEqual(['first', 'second', 'third']);
});
