import { OWN_HOSTS } from '@/settings/environments';
import { LINK_PREFIXES } from '@/settings/links';
import { isWebUrl, originOf } from './views/webUrl';

const OWN_ORIGINS = new Set([...OWN_HOSTS, ...LINK_PREFIXES].filter(isWebUrl).map(originOf));

/** Whether this is a page of our websites. Phones pass links to them on to the app. */
export const isOwnPage = (url: string): boolean => isWebUrl(url) && OWN_ORIGINS.has(originOf(url));
