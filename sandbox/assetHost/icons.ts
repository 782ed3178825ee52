/*
 * Finds an icon by the app's name for it and renders it to SVG text. Custom icons come first, then
 * the name, translated by ALIASES where needed, is turned into a component of the icon set.
 */
import { createElement } from 'react';

const { renderToStaticMarkup } = require('react-dom/server');

/** Icons that the icon set names differently than the app. */
const ALIASES: Record<string, string> = {
  close: 'x-close',
  'arrow-top-right': 'arrow-up-right',
  'trending-up': 'trend-up-01',
  'trending-down': 'trend-down-01',
  upload: 'upload-01',
  'shield-check': 'shield-tick',
  'star-circle': 'award-03',
};

const filled = (shape: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24">${shape}</svg>`;

/** Filled icons, which the outline-only icon set lacks. */
const CUSTOM_ICONS: Record<string, string> = {
  ellipse: filled('<circle cx="12" cy="12" r="12" fill="currentColor"/>'),
  whatsapp: filled(
    '<path fill="currentColor" fill-rule="evenodd" d="M12 2a10 10 0 0 0-8.6 15.1L2 22l5-1.3A10 10 0 1 0 12 2Zm0 1.8a8.2 8.2 0 1 1-4.7 14.9l-2.7.7.7-2.6A8.2 8.2 0 0 1 12 3.8ZM8.6 7.2c-.3-.5-.9-.5-1.3-.1-1 1-1.1 2.2-.5 3.5 1.2 2.7 3.2 4.7 5.9 5.9 1.3.6 2.6.4 3.5-.6.5-.5.4-1.1-.1-1.4l-1.8-1c-.4-.2-.8-.2-1.1.2l-.7.8c-1.5-.7-2.6-1.7-3.3-3.2l.8-.8c.3-.3.4-.7.2-1.1l-1.6-2.2Z"/>',
  ),
};

/** The icon as SVG, or undefined for an unknown name. */
export function icon(name: string): string | undefined {
  // Custom icons win over the icon set, which is not asked for these names.
  if (Object.hasOwn(CUSTOM_ICONS, name)) return CUSTOM_ICONS[name];
  const words = (ALIASES[name] ?? name).split('-');
  // Component files are named in Pascal case: "arrow-top-right" becomes "arrow-up-right" by its
  // alias and then "ArrowUpRight".
  const component = words.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join('');
  // Without dots and slashes the name cannot lead require out of the icon folder.
  if (!/^[A-Za-z0-9]+$/.test(component)) return undefined;
  // require throws if the set has no such component, and the catch makes that an unknown icon.
  try {
    const { default: Icon } = require(`@untitled-ui/icons-react/build/cjs/${component}.js`);
    return renderToStaticMarkup(createElement(Icon));
  } catch {
    return undefined;
  }
}
