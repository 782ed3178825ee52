import { isComplete, lacksName, sanitizeName } from './contactForm';

const validContact = { name: 'Asha', email: 'asha@mail.example', mobile: '98765 43210' };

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
  expect(isComplete(action, { ...validContact, ...contact })).toBe(expected);
});

test('strips unsupported characters from a name, and treats a too short one as missing', () => {
  expect(sanitizeName("Dr. Zoë O'Neil-Rao 2")).toBe('Dr. Zo ONeilRao 2');
  expect(['', ' ', 'A', 'Al'].filter(lacksName)).toEqual(['', ' ', 'A']);
});
