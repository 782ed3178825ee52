import { createRouter } from '../router';
import { urlsOf } from '../urls';
import { disclaimers } from './content/disclaimers';
import * as home from './content/home';
import * as landing from './content/landing';
import * as offers from './content/offers';
import * as videos from './content/videos';

/** Config values by key. A value that contains URLs is a function of `Urls`. */
const VALUES = { ...home, ...landing, ...offers, ...videos, disclaimers };

/** Remote configuration: a map from key to the value's JSON text. */
export const remoteConfig = createRouter().get('/remote-config', (context) => {
  const urls = urlsOf(context);
  const texts = Object.entries(VALUES).map(([key, value]) => [
    key,
    JSON.stringify(typeof value === 'function' ? value(urls) : value),
  ]);
  return context.json(Object.fromEntries(texts));
});
