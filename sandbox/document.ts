import { html, raw } from 'hono/html';
import { logo } from './assets/drawing/brand';
import { svg } from './assets/drawing/svg';

type Markup = ReturnType<typeof html>;

const fontFace = (name: string, weight: number) =>
  `@font-face { font-family: 'Reddit Sans'; font-weight: ${weight}; font-display: swap; src: url('/fonts/RedditSans-${name}.woff2') format('woff2'); }`;

const STYLE = `
  ${fontFace('Regular', 400)}
  ${fontFace('SemiBold', 600)}
  ${fontFace('Bold', 700)}
  * { box-sizing: border-box; margin: 0; }
  body { font: 16px/1.6 'Reddit Sans', system-ui, sans-serif; -webkit-font-smoothing: antialiased; }
  img, svg { display: block; }
`;

/** The company logo; `textColour` is the page's text colour. */
export function drawLogo(
  height: number,
  textColour: string,
  colours?: Parameters<typeof logo>[3],
): Markup {
  const { shapes, width } = logo([0, 0], height, textColour, colours);
  return raw(svg({ width, height, title: 'Parvel Money' }, shapes));
}

/** Pages post their URL to the app, which can't read it from a cross-origin iframe. */
const SCRIPT = `
  const post = (message) => {
    const text = JSON.stringify(message);
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else parent.postMessage(text, '*');
  };
  post({ type: 'address', href: location.href, title: document.title });
`;

/** The HTML shell of sandbox pages, with the brand font. */
export const page = (title: string, style: string, body: Markup) => html`<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${title}</title>
    <link rel="icon" href="/favicon.png" />
    <style>${raw(STYLE + style)}</style>
  </head>
  <body>
    <script>${raw(SCRIPT)}</script>
    ${body}
  </body>
</html>`;
