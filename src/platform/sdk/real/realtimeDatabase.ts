import { getApp } from '@react-native-firebase/app';
import type { RealtimeDatabase } from '../realtimeDatabase';

/** Uses the database's REST interface, which needs no SDK and fails without a connection. */
async function request(
  method: 'GET' | 'POST' | 'PATCH',
  path: string,
  value?: unknown,
): Promise<Response> {
  const { databaseURL } = getApp().options;
  if (!databaseURL) throw new Error('The Firebase project had no realtime database.');
  const keys = path.split('/').map(encodeURIComponent);
  // "silent" leaves the written record out of the response.
  const query = method === 'GET' ? '' : '?print=silent';
  const response = await fetch(`${databaseURL}/${keys.join('/')}.json${query}`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: value === undefined ? undefined : JSON.stringify(value),
  });
  if (!response.ok) throw new Error(`The realtime database responded with ${response.status}.`);
  return response;
}

export const realtimeDatabase: RealtimeDatabase = {
  async update(path, record) {
    await request('PATCH', path, record);
  },
  async push(path, value) {
    await request('POST', path, value);
  },
  read: async (path) => (await request('GET', path)).json(),
};
