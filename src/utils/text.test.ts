import {
  formatPhoneNumber,
  formatRejectionRemarks,
  getInitials,
  joinLastWords,
  normalizeSpaces,
  uuid,
} from './text';

test('every uuid is new and well formed', () => {
  const ids = Array.from({ length: 50 }, uuid);
  expect(new Set(ids).size).toBe(50);
  for (const id of ids) {
    expect(id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  }
});

test.each([
  ['919876543210', '+91 9876543210'],
  ['+919876543210', '+91 9876543210'],
  ['123', '+12 3'],
  ['91', '91'],
  [919876543210, 919876543210],
  [undefined, undefined],
])('the phone number %s reads %s', (value, text) => {
  expect(formatPhoneNumber(value)).toBe(text);
});

test.each([
  ['Mr.  A. Kumar,', 'Mr A Kumar'],
  ['  ravi;\n kumar ', 'ravi kumar'],
  [undefined, undefined],
])('the name %j reads %j', (name, text) => {
  expect(normalizeSpaces(name)).toBe(text);
});

test.each([
  ['ravi  kumar', 'RK'],
  ['Ravi Kumar Singh', 'RS'],
  [' ravi ', 'R'],
  ['   ', ''],
  [undefined, ''],
])('the initials of %j are %j', (name, initials) => {
  expect(getInitials(name)).toBe(initials);
});

test('remarks become one sentence', () => {
  expect(formatRejectionRemarks([{ remarks: 'PAN blurred' }, { remarks: 'Name mismatch' }])).toBe(
    'PAN blurred, Name mismatch.',
  );
  expect(formatRejectionRemarks([])).toBe('');
});

test.each([
  ['Your payment may be on its way', 'Your payment may be on its\u00a0way'],
  ['Payment Incomplete', 'Payment Incomplete'],
])('the last words of "%s" stay together only in a long title', (title, joined) => {
  expect(joinLastWords(title)).toBe(joined);
});
