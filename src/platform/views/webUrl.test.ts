import { parseUrlMessage } from './webUrl';

const ORIGIN = 'https://partner.example';
const urlMessage = (href: string) => JSON.stringify({ type: 'address', href });

test.each([
  ['its own URL', urlMessage(`${ORIGIN}/done?status=success`), `${ORIGIN}/done?status=success`],
  ['a URL of another origin', urlMessage('https://api.example/callback'), undefined],
  ['a longer host', urlMessage(`${ORIGIN}.evil.example/`), undefined],
  ['an invalid URL', urlMessage('done'), undefined],
  ['another message', '{"action":"GO_BACK"}', undefined],
  ['null', 'null', undefined],
  ['invalid JSON', 'hello', undefined],
])('a page that posts %s', (_, message, href) => {
  expect(parseUrlMessage(message, ORIGIN)?.href).toBe(href);
});

test('a page with the origin "null" may report any web URL', () => {
  const callback = 'https://api.example/callback?status=SUCCESS';
  expect(parseUrlMessage(urlMessage(callback), 'null')?.href).toBe(callback);
  expect(parseUrlMessage(urlMessage('about:srcdoc'), 'null')).toBeUndefined();
});
