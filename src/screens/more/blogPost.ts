import { BLOG_URL } from '@/settings/company';
import { pathSegment } from '@/utils/pathSegment';
import { capitalize } from '@/utils/text';

const MAX_TITLE_LENGTH = 30;

/** Truncates a title to fit the header on a small phone. */
export const truncateTitle = (title: string): string =>
  title.length > MAX_TITLE_LENGTH ? `${title.slice(0, MAX_TITLE_LENGTH - 3)}...` : title;

/** Placeholder title until the page reports its own: "tax-free-bonds" gives "Tax free bonds". */
export function postTitle(slug = ''): string {
  return capitalize(slug.replaceAll('-', ' ')) || 'Blogs';
}

export const postUrl = (slug = ''): string => BLOG_URL + pathSegment(slug);
