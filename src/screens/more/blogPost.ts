import { ENVIRONMENTS } from '@/settings/environments';
import { pathSegment } from '@/utils/pathSegment';

const LONGEST_TITLE = 30;

/** Fits into the header of a small phone. */
export const cutTitle = (title: string): string =>
  title.length > LONGEST_TITLE ? `${title.slice(0, LONGEST_TITLE - 3)}...` : title;

/** A post's title until the page tells its own: "tax-free-bonds" is "Tax free bonds". */
export function titleOfPost(slug = ''): string {
  const title = cutTitle(slug.replaceAll('-', ' '));
  return title ? title.charAt(0).toUpperCase() + title.slice(1).toLowerCase() : 'Blogs';
}

export const addressOfPost = (slug = ''): string =>
  `${ENVIRONMENTS.PROD.web}blog/${pathSegment(slug)}`;
