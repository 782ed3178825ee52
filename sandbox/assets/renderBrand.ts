/**
 * Draws the logo, the app's icons and those of its bottom tabs: `npx tsx sandbox/assets/renderBrand.ts`.
 * Needs a browser (set CHROMIUM to override Playwright's), pngquant and optipng.
 */
import { execFileSync } from 'node:child_process';
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { icon as lineIcon } from '../assetHost/icons';
import { logo, type MarkColours, mark, markWidth, onBlue, onWhite } from './drawing/brand';
import { textOutlines } from './drawing/font';
import { type Point, rectangle } from './drawing/outline';
import { palette } from './drawing/palette';
import { type Gradient, type Shape, svg } from './drawing/svg';

/**
 * Paths are resolved from this folder, so the script works from whichever directory it is started
 * in.
 */
const root = join(__dirname, '../..');
const images = join(root, 'src/assets/images');

/**
 * Runs from corner to corner in the picture's own units, so the size must match the tile that it
 * fills.
 */
const background = (size: number): Gradient => ({
  kind: 'linear',
  from: [0, 0],
  to: [size, size],
  stops: [
    { at: 0, colour: '#3A50B8' },
    { at: 1, colour: palette.blueDeep },
  ],
});

/** The mark centred in a square; `ratio` is its height relative to the square. */
function centredMark(size: number, ratio: number, colours: MarkColours): Shape[] {
  const height = size * ratio;
  // Centres the mark, then lowers it by 2% of its height. For a 1024 square at ratio 0.52 the
  // height is 532.48, and the top moves from 245.76 to about 256.4.
  const at: Point = [(size - markWidth(height)) / 2, (size - height) / 2 + height * 0.02];
  return mark(at, height, colours);
}

/**
 * A full tile with the mark on top. The radius defaults to square corners; only the favicon rounds
 * them.
 */
function icon(size: number, ratio: number, radius = 0): string {
  const tile = { outlines: [rectangle(0, 0, size, size, radius)], fill: background(size) };
  return svg({ width: size, height: size }, [tile, ...centredMark(size, ratio, onBlue)]);
}

function logoPicture(): string {
  const frame = { width: 400, height: 80, title: 'Parvel Money' };
  const height = 46;
  // The logo is laid out twice: first at the origin to learn its width, then at the position that
  // centres it.
  const { width } = logo([0, 0], height);
  return svg(frame, logo([(frame.width - width) / 2, (frame.height - height) / 2], height).shapes);
}

/** The name in two lines beside the mark, for footers. */
function stackedLogo(ink: string, colours: MarkColours): string {
  // Both lines of text start 7 units to the right of the mark, on baselines at 14 and 29.
  const left = markWidth(32) + 7;
  return svg({ width: 83, height: 32, title: 'Parvel Money' }, [
    ...mark([0, 0], 32, colours),
    { outlines: textOutlines('Parvel', [left, 14], { size: 16, weight: 'Bold' }), fill: ink },
    { outlines: textOutlines('Money', [left, 29], { size: 16, weight: 'Medium' }), fill: ink },
  ]);
}

/**
 * Both parts of the mark in one colour, for the monochrome icon.
 */
const white: MarkColours = { stem: palette.white, bowl: palette.white };
/**
 * No tile behind the mark, so the rest of the square stays transparent.
 */
const markOnly = (size: number, ratio: number, colours: MarkColours) =>
  svg({ width: size, height: size }, centredMark(size, ratio, colours));

/** Per bottom tab: active file, inactive file, icon name. */
const TABS = [
  ['home-active', 'home-inactive', 'home-line'],
  ['us-share-active', 'us-share-inactive', 'line-chart-up-02'],
  ['us-stocks-active', 'us-stocks-inactive', 'globe-02'],
  ['bullions-active', 'bullions-inactive', 'coins-stacked-03'],
  ['fd-active', 'fd-inactive', 'safe'],
  ['bonds-active', 'bonds-inactive', 'certificate-01'],
  ['portfolio-active', 'new-portfolio-inactive', 'pie-chart-03'],
  ['more-active', 'more-inactive', 'dots-grid'],
] as const;

/**
 * Line icons take their colour from the surrounding text. A PNG has no such context, so the colour
 * is written in here, and one icon yields both the active and the inactive file.
 */
const tabPicture = (file: string, icon: string, colour: string) => ({
  file: join(images, `bottom-tabs/${file}.png`),
  text: (lineIcon(icon) ?? '').replaceAll('currentColor', colour),
  scale: 3,
});

const logoText = logoPicture();
/**
 * What to render and where. An entry without a scale is rendered at 1, and one without a colour
 * count is reduced to 48 colours. The tiles with a gradient ask for 256, as fewer would show as
 * bands.
 */
const pictures = [
  { file: join(images, 'logo.png'), text: logoText },
  { file: join(images, 'logo@2x.png'), text: logoText, scale: 2 },
  { file: join(images, 'logo@3x.png'), text: logoText, scale: 3 },
  // The web build ignores @2x files, so these are rendered oversized.
  { file: join(images, 'logo-stacked.png'), text: stackedLogo(palette.ink, onWhite), scale: 3 },
  {
    file: join(images, 'logo-stacked-dark.png'),
    text: stackedLogo(palette.white, onBlue),
    scale: 3,
  },
  { file: join(images, 'icon.png'), text: icon(1024, 0.52), colours: 256 },
  // Android cuts the outer third of an adaptive icon away.
  { file: join(images, 'android-icon-foreground.png'), text: markOnly(1024, 0.36, onBlue) },
  { file: join(images, 'android-icon-monochrome.png'), text: markOnly(1024, 0.36, white) },
  { file: join(images, 'splash-icon.png'), text: markOnly(512, 0.6, onWhite) },
  { file: join(root, 'public/favicon.png'), text: icon(48, 0.62, 11), colours: 256 },
  ...TABS.flatMap(([active, inactive, name]) => [
    tabPicture(active, name, '#F15D2A'),
    tabPicture(inactive, name, '#73777F'),
  ]),
];

/**
 * Writes the two vector files, then renders the pictures one after another. A failing tool throws
 * and ends the run, leaving the files finished so far in place.
 */
async function render() {
  writeFileSync(join(images, 'logo.svg'), logoText);
  writeFileSync(join(images, 'mark.svg'), markOnly(96, 0.84, onWhite));
  // Without the variable this is undefined, and Playwright starts its own browser.
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  for (const { file, text, scale = 1, colours = 48 } of pictures) {
    // The scale is fixed when a page is created, hence a new page per picture. At scale 3 the logo
    // of 400 by 80 becomes 1200 by 240 pixels.
    const page = await browser.newPage({ deviceScaleFactor: scale });
    await page.setContent(`<body style="margin:0">${text}`);
    // Captures just the drawing. Without omitBackground the page's white would fill the
    // transparent parts.
    await page.locator('svg').screenshot({ path: file, omitBackground: true });
    await page.close();
    // Input and output are the same path, which pngquant only overwrites with --force.
    execFileSync('pngquant', [
      '--force',
      '--strip',
      '--speed',
      '1',
      '--output',
      file,
      `${colours}`,
      file,
    ]);
    // Lossless, and run last because pngquant writes the file anew.
    execFileSync('optipng', ['-quiet', '-o5', file]);
  }
  // An open browser would keep the script from exiting.
  await browser.close();
}

// Runs on load, so importing this module also starts a render.
render();
