import { isAppLink, mandatePage, paymentStatusOf } from './mandatePage';

const UAT = 'https://uat.partner.example/';
const CALLBACK = `${UAT}v1/bullion/subscriptions/sip1/payment-callback?payment_status=`;

test.each([
  [`${CALLBACK}FAILED&order=7`, 'failed'],
  [`${CALLBACK}Success`, 'success'],
  [CALLBACK, ''],
  [CALLBACK.replace('sip1', 'sip2'), undefined],
  [`https://bank.example/?next=${CALLBACK}SUCCESS`, undefined],
])('%s returns the status %s', (url, status) => {
  expect(paymentStatusOf(url, 'sip1', UAT)).toBe(status);
});

test.each([
  ['upi://mandate?am=1', true],
  ['intent://pay#Intent;end', true],
  ['UPI://mandate', false],
  ['upi:mandate', false],
  ['https://bank.example/upi://', false],
])('a payment app opens %s: %s', (url, expected) => {
  expect(isAppLink(url)).toBe(expected);
});

test('a session id stays inside its string, and the mode follows the partner', () => {
  const page = mandatePage('"</script><script>alert(1)', UAT);
  expect(page.match(/<\/script>/g)).toHaveLength(1);
  expect(page).toContain('mode: "sandbox"');
  expect(mandatePage('a', 'https://partner.example/')).toContain('mode: "production"');
});
