import { createRouter, type SandboxContext } from '../router';

/** Loaded lazily: most app tests never need it. */
const pages = (): typeof import('./pages') => require('./pages');

/** The site's base path in the request's environment. */
const baseOf = ({ req }: SandboxContext) => `/${req.path.split('/')[1]}/web/`;

/** The company's public web site. */
export const webSite = createRouter().get('*', (context, next) => {
  const base = baseOf(context);
  const path = context.req.path.slice(base.length).replace(/\/$/, '') || 'about';
  const page = pages().findPage(base, path, context.req.query('time'));
  return page ? context.html(page) : next();
});

/** Websites return an HTML 404 page instead of JSON. */
export const notFoundPage = createRouter().get('*', (context) =>
  context.html(pages().missingPage(baseOf(context)), 404),
);
