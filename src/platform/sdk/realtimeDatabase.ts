import { sandboxRequest } from '../simulator/sandboxServer';
import { standIn } from '../simulator/standIn';
import { realSdks } from './realSdks';

export interface RealtimeDatabase {
  /** Merges the record into the value at the path. */
  update(path: string, record: Record<string, unknown>): Promise<void>;
  /** Adds the value under a server-generated key. */
  push(path: string, value: unknown): Promise<void>;
  /** Null if the path has no value. */
  read(path: string): Promise<unknown>;
}

/** A placeholder that the server replaces with its own timestamp. */
export const SERVER_TIME = { '.sv': 'timestamp' };

const databasePath = (path: string) => `firebase/database/${path}`;

export const realtimeDatabase: RealtimeDatabase = standIn<RealtimeDatabase>(
  'Firebase Realtime Database',
  realSdks.realtimeDatabase,
  {
    async update(path, record) {
      await sandboxRequest('PATCH', databasePath(path), record);
    },
    async push(path, value) {
      await sandboxRequest('POST', databasePath(path), value);
    },
    read: (path) => sandboxRequest('GET', databasePath(path)),
  },
);
