import { createRouter } from '../router';

const PATH = '/phone';

/** The app's page, which on a wide window gives way to one that shows the app in a phone. */
export function withPhone(page: string): string {
  const script = `if (self === top && innerWidth >= 700) location.replace('/sandbox${PATH}' + location.pathname + location.search + location.hash)`;
  return page.replace('<head>', `<head><script>${script}</script>`);
}

export const phone = createRouter().get(`${PATH}/*`, (context) => {
  const { phonePage }: typeof import('./phonePage') = require('./phonePage');
  return context.html(phonePage());
});
