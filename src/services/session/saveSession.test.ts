import { SESSION_KEY } from '@/http/session';
import { storage } from '@/platform/storage';
import { mergeSession } from './saveSession';

const asha = { userId: 'asha', token: 'a', name: 'Asha' };

test.each([
  ['the same user', asha, { ...asha, name: 'Asha Rao' }],
  ['another user, signed in since', { userId: 'vikram', token: 'v' }, undefined],
  ['signed out', null, undefined],
])('merges a late response only into its own session: %s', async (_, stored, merged) => {
  await storage.setItem(SESSION_KEY, JSON.stringify(stored));
  expect(await mergeSession({ success: true, userId: 'asha', name: 'Asha Rao' })).toEqual(merged);
});
