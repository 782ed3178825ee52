import { readAnnouncement } from './webAddress';

const ORIGIN = 'https://partner.example';
const announce = (href: string) => JSON.stringify({ type: 'address', href });

test.each([
  ['its own address', announce(`${ORIGIN}/done?status=success`), `${ORIGIN}/done?status=success`],
  ['the address of somebody else', announce('https://api.example/callback'), undefined],
  ['a longer host', announce(`${ORIGIN}.evil.example/`), undefined],
  ['no address', announce('done'), undefined],
  ['another message', '{"action":"GO_BACK"}', undefined],
  ['no object', 'null', undefined],
  ['no JSON', 'hello', undefined],
])('a page that tells %s', (_, message, href) => {
  expect(readAnnouncement(message, ORIGIN)?.href).toBe(href);
});

test('a page that was made of markup tells where it has gone on to', () => {
  const callback = 'https://api.example/callback?status=SUCCESS';
  expect(readAnnouncement(announce(callback), 'null')?.href).toBe(callback);
  expect(readAnnouncement(announce('about:srcdoc'), 'null')).toBeUndefined();
});
