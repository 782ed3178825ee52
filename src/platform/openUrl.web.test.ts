import { canOpenUrl } from './openUrl.web';

test.each([
  ['https://parvelmoney.example', true],
  ['MAILTO:support@parvelmoney.example', true],
  ['whatsapp://send?text=Hi', false],
  ['javascript:alert(1)', false],
  ['data:text/html,<script>alert(1)</script>', false],
  ['/profile', false],
])('a browser opens %s: %s', async (url, opens) => {
  expect(await canOpenUrl(url)).toBe(opens);
});
