import { createRouter, type SandboxContext } from '../router';

/** Loaded when first asked for: most tests of the app never do. */
const pages = (): typeof import('./pages') => require('./pages');

/** The site's own address in the environment that was asked for. */
const baseOf = ({ req }: SandboxContext) => `/${req.path.split('/')[1]}/web/`;

/** The company's public web site. */
export const webSite = createRouter().get('*', (context, next) => {
  const base = baseOf(context);
  const path = context.req.path.slice(base.length).replace(/\/$/, '') || 'about';
  const page = pages().findPage(base, path, context.req.query('time'));
  return page ? context.html(page) : next();
});

/** Web sites answer people, so that an unknown address gets a page, too. */
export const noPage = createRouter().get('*', (context) =>
  context.html(pages().missingPage(baseOf(context)), 404),
);
