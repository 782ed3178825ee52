/*
 * Checks the header titles made from slugs, including the cut to 27 characters plus dots, and that
 * no tested slug leaves the blog's path.
 */
import { postTitle, postUrl, truncateTitle } from './blogPost';

test.each([
  ['tax-free-bonds', 'Tax free bonds'],
  ['how-to-read-the-rating-of-a-bond-issue', 'How to read the rating of a...'],
  [undefined, 'Blogs'],
])('the post %s is headed "%s"', (slug, title) => {
  expect(truncateTitle(postTitle(slug))).toBe(title);
});

test.each(['../../auth/launch', '..', '%2e%2e/auth'])(
  'the post "%s" stays within the blog',
  (slug) => {
    expect(new URL(postUrl(slug)).pathname).toMatch(/\/blog\/[^/]*$/);
  },
);
