import { isComplete, lacksName, nameText } from './contactForm';

const whole = { name: 'Asha', email: 'asha@mail.example', mobile: '98765 43210' };

test.each([
  ['VERIFY_EMAIL', {}, true],
  ['VERIFY_EMAIL', { mobile: '' }, true],
  ['VERIFY_EMAIL', { name: 'A' }, false],
  ['VERIFY_EMAIL', { email: 'asha@mail..example' }, false],
  ['VERIFY_PHONE', { email: '' }, true],
  ['VERIFY_PHONE', { mobile: '98765 4321' }, false],
  ['VERIFY_PHONE', { name: '' }, false],
  [undefined, {}, false],
] as const)('%s with %j can be sent: %s', (action, contact, expected) => {
  expect(isComplete(action, { ...whole, ...contact })).toBe(expected);
});

test('a name is kept in plain letters, and asked for when there is none to send', () => {
  expect(nameText("Dr. Zoë O'Neil-Rao 2")).toBe('Dr. Zo ONeilRao 2');
  expect(['', ' ', 'A', 'Al'].filter(lacksName)).toEqual(['', ' ', 'A']);
});
