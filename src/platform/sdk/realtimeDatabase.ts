import { sandboxRequest } from '../simulator/sandboxServer';
import { standIn } from '../simulator/standIn';

export interface RealtimeDatabase {
  /** Lays the record over what stands at the path. */
  update(path: string, record: Record<string, unknown>): Promise<void>;
  /** Adds the value under a key of the server's own. */
  push(path: string, value: unknown): Promise<void>;
  /** Null where nothing stands. */
  read(path: string): Promise<unknown>;
}

/** Stands for the server's own time in what is written. */
export const SERVER_TIME = { '.sv': 'timestamp' };

const at = (path: string) => `firebase/database/${path}`;

export const realtimeDatabase: RealtimeDatabase = standIn<RealtimeDatabase>(
  'Firebase Realtime Database',
  {
    async update(path, record) {
      await sandboxRequest('PATCH', at(path), record);
    },
    async push(path, value) {
      await sandboxRequest('POST', at(path), value);
    },
    read: (path) => sandboxRequest('GET', at(path)),
  },
);
