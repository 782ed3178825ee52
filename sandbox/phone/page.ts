import { createRouter } from '../router';

const PATH = '/phone';

/**
 * Injects a script that redirects wide windows to the page that shows the app in a phone frame.
 * Phones report an `innerWidth` of some 980 until they have read the viewport tag.
 */
export function withPhone(page: string): string {
  const script = `if (self === top && Math.min(innerWidth, screen.width) >= 700) location.replace('/sandbox${PATH}' + location.pathname + location.search + location.hash)`;
  return page.replace('<head>', `<head><script>${script}</script>`);
}

export const phone = createRouter().get(`${PATH}/*`, (context) => {
  const { phonePage }: typeof import('./phonePage') = require('./phonePage');
  return context.html(phonePage());
});
