import { EMAIL_REGEX, IFSC_CODE_REGEX, MOBILE_REGEX, PAN_REGEX, PIN_CODE } from './patterns';

test.each([
  ['PIN code', PIN_CODE, ['400001'], ['40001', '4000011', '400 01', '400001\n']],
  ['mobile number', MOBILE_REGEX, ['9876543210', '09876543210'], ['987654321', '+919876543210']],
  ['PAN', PAN_REGEX, ['ABCDE1234F'], ['abcde1234f', 'ABCDE1234FG', ' ABCDE1234F']],
  ['IFSC', IFSC_CODE_REGEX, ['HDFC0001234', 'HDFC0ABC123'], ['HDFC1001234', 'hdfc0001234']],
  [
    'e-mail address',
    EMAIL_REGEX,
    ['Ravi.K+1@Mail.example.in'],
    [
      'a..b@mail.in',
      'a@mail..in',
      'a@mail',
      'a@mail.i',
      'a@mail.c0m',
      'a@b@mail.in',
      'a b@mail.in',
    ],
  ],
])('%s', (_name, pattern, valid, invalid) => {
  expect(valid.filter((value) => !pattern.test(value))).toEqual([]);
  expect(invalid.filter((value) => pattern.test(value))).toEqual([]);
});
