/*
 * Checks picture() from the outside, by its returned type and SVG text, so renderers can be
 * redrawn freely while these hold. The tables cover known names and one unplanned name that must
 * still draw, titles that prove a path reached the right renderer, logos derived from the name,
 * and paths that must give undefined.
 */
import { picture } from './pictures';

const images = 'app/images';

test.each([
  'icons/app-crash.png',
  'webp/login/slide3.webp',
  'webp/home/banner/banner-6.webp',
  'webp/fd/highlights/fd-highlight-6.webp',
  'webp/home/comparison-chart.webp',
  'webp/home/tax-saving-fd.webp',
  'fd/fd-growth-graph.webp',
  'disclosure/diversification.png',
  'disclosure/risk-and-return.png',
  'webp/home/Refer&Earn_home.webp',
  'highlight+card/Pattern+Circles.png',
  'logos/some-issuer.png',
  'why-invest/why12.png',
  'webp/howMuchReturnTableMob.webp',
  'webp/howMuchReturnGraphMob.webp',
  'webp/altGraph.webp',
  'webp/mobilePopUpChart.webp',
  'webp/mldReturnsMob.webp',
  'webp/moblePopUp.webp',
  'webp/ideal1.webp',
  'mld/why-parvel-mld.png',
  'png/PTC_FAQs_image.png',
  'a/name/that-nobody-planned.jpeg',
])('%s is a valid SVG', (path) => {
  const drawn = picture(`${images}/${path}`);
  expect(drawn?.type).toBe('image/svg+xml');
  // The s flag lets the dots cross line breaks. At least one path must start with a move command,
  // so an SVG without any shape fails.
  expect(drawn?.body).toMatch(/^<svg .*<path d="M.*<\/svg>$/s);
  // Bad arithmetic does not throw while markup is built; it ends up as one of these words among
  // the coordinates.
  expect(drawn?.body).not.toMatch(/NaN|undefined|Infinity/);
});

test.each([
  ['webp/Chart1.webp', 'If the Nifty 50 falls 20%'],
  ['webp/Chart3.webp', 'If the Nifty 50 rises 40%'],
  ['webp/moblePopUp.webp', 'How the Balanced MLD protects you'],
  ['png/how-Mld-work.png', 'How the 1.5x Nifty MLD protects you'],
])('%s shows "%s"', (path, title) => {
  expect(picture(`images/${path}`)?.body).toContain(`<title>${title}</title>`);
});

test('logos are stable for a company and differ between companies', () => {
  const logo = (name: string) => picture(`${images}/logos/${name}.png`)?.body;
  expect(logo('north-star')).toBe(logo('north-star'));
  expect(logo('north-star')).not.toBe(logo('blue-river'));
});

// In order: the reserved name, an extension that is not an image, a path outside images/, and no
// path at all.
test.each([`${images}/x/missing.png`, `${images}/x/notes.txt`, 'help/find-my-pan.pdf', ''])(
  'nothing is drawn for "%s"',
  (path) => expect(picture(path)).toBeUndefined(),
);
