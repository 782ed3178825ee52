import { digitsOnly, emailAddress, upperAlphanumeric } from './masks';

test.each([
  ['a pasted code', upperAlphanumeric, ' abcpd-1234 ße', 'ABCPD1234E'],
  ['a suggested address', emailAddress, ' Asha@mail.example\u00a0', 'asha@mail.example'],
  [
    'a copied address',
    emailAddress,
    '\ufeff\u202aasha\u200b@mail.example\u202c',
    'asha@mail.example',
  ],
  ['Hindi digits', digitsOnly, '+९१ ९८७६५-०४३२१', '919876504321'],
  ['Bengali, Tamil and Urdu digits', digitsOnly, '০৯௧௮۲۷', '091827'],
  ['a PAN with Gujarati digits', upperAlphanumeric, 'abcpd૧૨૩૪e', 'ABCPD1234E'],
])('cleans up %s', (_, mask, typed, result) => {
  expect(mask(typed)).toBe(result);
});
