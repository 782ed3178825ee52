import { codeInSms, maskNumber } from './codeText';

test.each([
  ['<#> 4821 is your OTP. Hash0000001', '4821'],
  ['<#> 482193 is your OTP. Hash0000001', '4821'],
  ['<#> आपका OTP ४८२१ है। Hash0000001', '4821'],
  ['4821 is the code of another app', undefined],
  ['Your order is on its way. HashWithout', undefined],
])('%s', (text, code) => {
  expect(codeInSms(text, text.includes('Without') ? 'HashWithout' : 'Hash0000001')).toBe(code);
});

test.each([
  ['9876543210', '******3210'],
  ['3210', '3210'],
  [undefined, ''],
])('%s is shown as %s', (mobile, shown) => {
  expect(maskNumber(mobile)).toBe(shown);
});
