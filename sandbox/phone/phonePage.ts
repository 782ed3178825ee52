/*
 * Builds the page for wide windows that shows the app in an iframe framed as a phone, next to the
 * demo users' numbers and their one-time code. The markup comes from the server; an inline script
 * then scales the phone, fills the iframe and makes the numbers copyable. The script drops
 * `/sandbox/phone` from the address and opens the rest, with query and hash, in the frame:
 * `/sandbox/phone/gold?a=1` loads `/gold?a=1`.
 */
import { html, raw } from 'hono/html';
import { mark, onBlue } from '../assets/drawing/brand';
import { svg } from '../assets/drawing/svg';
import { drawLogo, page } from '../document';
import { seedPeople } from '../people';
import { ONE_TIME_CODE } from '../signIn';

/**
 * The device has a fixed size of 414 by 868, centred by negative margins of half that; less 12px
 * of padding on each side, the app gets 390 by 844. The script only scales it: a window of 1280 by
 * 720 gives (720 - 48) / 868, about 0.77. In windows below 700px, the limit that `withPhone` uses
 * too, the app fills the window. `!important` is needed there because the script sets `scale`
 * inline, which would win otherwise.
 */
const STYLE = `
  body { height: 100vh; overflow: hidden; color: #d4d8ea; background: #1c296a; }
  main { display: grid; grid-template: 100% / 1fr 1fr; height: 100%; max-width: 1240px; margin: 0 auto; padding: 0 clamp(24px, 4vw, 64px); }
  .about { align-self: center; position: relative; z-index: 1; max-width: 480px; max-height: 100%; overflow-y: auto; }
  h1 { color: #fff; font-size: clamp(32px, min(4vw, 6vh), 54px); line-height: 1.04; letter-spacing: -0.035em; margin: clamp(16px, 4vh, 56px) 0 16px; text-wrap: balance; }
  strong { color: #fff; }
  ul { list-style: none; padding: 0; margin: 20px 0; }
  li + li { border-top: 1px solid rgb(255 255 255 / 16%); }
  button { display: flex; flex-wrap: wrap; gap: 0 16px; width: 100%; padding: clamp(5px, 0.9vh, 9px) 0; font: inherit; text-align: left; color: inherit; background: none; border: 0; cursor: pointer; }
  button b { color: #fff; font-weight: 600; width: 7em; }
  button:hover b, button:focus-visible b { color: #f79e7f; }
  .stage { position: relative; }
  .device { position: absolute; top: 50%; left: 50%; width: 414px; height: 868px; margin: -434px -207px; }
  .device svg { position: absolute; top: -150px; left: -130px; }
  .phone { position: absolute; inset: 0; padding: 12px; border-radius: 56px; background: #0f1016; box-shadow: 0 0 0 2px #363949, 0 40px 80px rgb(10 15 45 / 50%); }
  iframe { width: 100%; height: 100%; border: 0; border-radius: 44px; background: #fff; }
  @media (max-width: 699px) {
    main { display: block; padding: 0; }
    .about, .device svg { display: none; }
    .stage { height: 100%; }
    .device { inset: 0; width: auto; height: auto; margin: 0; scale: 1 !important; }
    .phone { padding: 0; border-radius: 0; }
    iframe { border-radius: 0; }
  }
`;

/** Scales the phone to the window and loads the requested path in it. */
const SCRIPT = `
  const frame = document.querySelector('.device');
  const fit = () => { frame.style.scale = Math.min(1, (innerHeight - 48) / 868, innerWidth / 2 / 440); };
  fit();
  addEventListener('resize', fit);
  const path = location.pathname.replace(/^\\/sandbox\\/phone\\/*/, '/');
  const app = document.querySelector('iframe');
  app.src = path + location.search + location.hash;
  Object.defineProperty(globalThis, 'device', { get: () => app.contentWindow.device });
  for (const button of document.querySelectorAll('button')) {
    const number = button.querySelector('b');
    button.onclick = async () => {
      const text = number.textContent;
      await navigator.clipboard.writeText(text.replace(' ', ''));
      number.textContent = 'Copied';
      setTimeout(() => { number.textContent = text; }, 1000);
    };
  }
`;

/** Formats "919000000001" as "90000 00001". */
const localNumber = (phone: string) => phone.slice(-10).replace(/(?=.{5}$)/, ' ');

/**
 * Drawn once, when the module loads. It is larger than the device and comes before the phone in
 * the markup, so the phone covers its middle, and `overflow: hidden` on the body crops what sticks
 * out of the window. `phonePage` inserts it with `raw` because the `html` tag would escape its
 * markup; the same holds for the script, whose quotes and arrows would arrive as entities.
 */
const ribbon = svg(
  { width: 1000, height: 1200 },
  mark([0, 0], 1200, { ...onBlue, stem: '#283A97' }),
);

/** The app in a phone frame, next to the demo users' credentials. */
export const phonePage = () =>
  page(
    'Parvel Money',
    STYLE,
    html`<main>
        <section class="about">
          ${drawLogo(36, '#fff', onBlue)}
          <h1>Invest with play money</h1>
          <p>The app runs here with a sandbox in place of the market. These people live in it. Their one-time code is <strong>${ONE_TIME_CODE}</strong>.</p>
          <ul>
            ${seedPeople().map(
              ({ phone, story }) =>
                html`<li><button title="Copy the number"><b>${localNumber(phone)}</b> ${story}</button></li>`,
            )}
          </ul>
          <p>Any other mobile number is a new customer.</p>
        </section>
        <section class="stage">
          <div class="device">
            ${raw(ribbon)}
            <div class="phone"><iframe title="Parvel Money"></iframe></div>
          </div>
        </section>
      </main>
      <script>${raw(SCRIPT)}</script>`,
  );
