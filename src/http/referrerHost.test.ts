import { storage } from '@/platform/storage';
import { ENVIRONMENTS } from '@/settings/environments';
import { referrerHost } from './referrerHost';

const { fd, main } = ENVIRONMENTS.UAT;

test.each([
  ['FD', fd],
  ['newsletter', main],
  ['constructor', main],
])('a user referred by "%s" signs in at %s', async (source, host) => {
  await storage.setItem('referrer_source', source);
  expect(await referrerHost()).toBe(host);
});
