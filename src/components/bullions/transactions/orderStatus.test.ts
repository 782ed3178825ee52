import { outcomeInList, outcomeOnCard } from './orderStatus';

test.each([
  ['Order accepted', 'success', 'success'],
  ['Order COMPLETED', 'success', 'success'],
  ['Order failed, refunded', 'success', 'success'],
  ['Order unsuccessful', 'error', 'error'],
  ['Order failed', 'error', 'error'],
  ['Order rejected', 'error', 'error'],
  ['Order processed', 'warning', 'success'],
  ['Order processing', 'warning', 'warning'],
  ['Order awaiting payment', 'warning', 'warning'],
  ['Order initiated', 'info', 'info'],
  ['Order on hold', 'info', undefined],
])('"%s" is %s in a list and %s on its card', (status, inList, onCard) => {
  expect(outcomeInList(status)).toBe(inList);
  expect(outcomeOnCard(status)).toBe(onCard);
});
