import { recaptchaPage } from '../src/platform/views/recaptchaPage';
import { expect, test } from './app';

const SITE = 'https://site.example/';
const LIBRARY = 'https://www.gstatic.com/recaptcha/library.js';

/** Loads a second script, as Google's does. */
const LOADER = `document.head.append(Object.assign(document.createElement('script'), { src: '${LIBRARY}' }))`;

/** Keeps the frame of its puzzle as Google does: hidden, and far above the page. */
const GOOGLE = `
  let options;
  const box = document.createElement('div');
  const move = (style) => Object.assign(box.style, { position: 'absolute', ...style });
  window.showPuzzle = () => move({ visibility: 'visible', top: '10px' });
  window.hidePuzzle = () => move({ visibility: 'hidden', top: '-10000px' });
  window.grecaptcha = {
    render(id, given) { options = given; },
    execute() {
      hidePuzzle();
      box.innerHTML = '<iframe src="about:blank?bframe" height="400"></iframe>';
      document.body.append(box);
    },
  };
  window.solve = () => options.callback('a token');
  start();`;

test('the page of the bot check reports puzzles, the token, and a lost connection', async ({
  page,
  app,
}) => {
  const messages: unknown[] = [];
  await page.exposeFunction('report', (text: string) => messages.push(JSON.parse(text)));
  await page.addInitScript('window.ReactNativeWebView = { postMessage: (text) => report(text) }');
  const script = (body: string) => ({ contentType: 'text/javascript', body });
  await page.route(SITE, (route) =>
    route.fulfill({ contentType: 'text/html', body: recaptchaPage('key') }),
  );
  await page.route('https://www.google.com/**', (route) => route.fulfill(script(LOADER)));
  await page.route(LIBRARY, (route) => route.fulfill(script(GOOGLE)));

  await page.goto(SITE);
  await expect.poll(() => messages).toEqual([{ stage: 'checking' }]);
  await page.waitForTimeout(500); // the hidden frame must not count
  await page.evaluate('showPuzzle()');
  await expect.poll(() => messages.slice(1)).toEqual([{ stage: 'puzzle' }]);
  await page.evaluate('hidePuzzle()');
  await expect.poll(() => messages.slice(2)).toEqual([{ stage: 'puzzleHidden' }]);
  await page.evaluate('solve()');
  await expect.poll(() => messages.slice(3)).toEqual([{ outcome: 'token', value: 'a token' }]);

  app.allowErrors(/ERR_FAILED/);
  await page.route(LIBRARY, (route) => route.abort());
  await page.reload();
  await expect.poll(() => messages.slice(4)).toEqual([{ outcome: 'error', value: 'unreachable' }]);
});
