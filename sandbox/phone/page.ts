import { createRouter } from '../router';

const PATH = '/phone';

/** Injects a script that redirects wide windows to the page that shows the app in a phone frame. */
export function withPhone(page: string): string {
  const script = `if (self === top && innerWidth >= 700) location.replace('/sandbox${PATH}' + location.pathname + location.search + location.hash)`;
  return page.replace('<head>', `<head><script>${script}</script>`);
}

export const phone = createRouter().get(`${PATH}/*`, (context) => {
  const { phonePage }: typeof import('./phonePage') = require('./phonePage');
  return context.html(phonePage());
});
