import { getApp } from '@react-native-firebase/app';
import type { RealtimeDatabase } from '../realtimeDatabase';

/** Uses the database's REST interface, which needs no SDK and fails without a connection. */
async function request(
  method: 'GET' | 'POST' | 'PATCH',
  path: string,
  value?: unknown,
): Promise<unknown> {
  const { databaseURL } = getApp().options;
  const keys = path.split('/').map(encodeURIComponent);
  const response = await fetch(`${databaseURL}/${keys.join('/')}.json`, {
    method,
    body: value === undefined ? undefined : JSON.stringify(value),
  });
  if (!response.ok) throw new Error(`The realtime database responded with ${response.status}.`);
  return response.json();
}

export const realtimeDatabase: RealtimeDatabase = {
  async update(path, record) {
    await request('PATCH', path, record);
  },
  async push(path, value) {
    await request('POST', path, value);
  },
  read: (path) => request('GET', path),
};
