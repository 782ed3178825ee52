import {
  isAction,
  isAsyncThunkAction,
  isFulfilled,
  isPending,
  type Middleware,
} from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { markSignOut } from '@/http/signOutWatch';
import { clearAllReducers } from './rootReducer';

/** How an action's overlapping requests are settled; set in the meta of its pending action. */
interface Overlap {
  /** Only the newest request counts, even if it fails. */
  newestOnly?: boolean;
  /** An older request for the same argument may still succeed, until a newer one has. */
  newestSuccess?: boolean;
}

interface OpenRequest {
  name: string;
  argument: unknown;
  /** The newer requests that overlap this one. */
  newer: Set<string>;
}

/**
 * Keeps answers out of the store that nobody waits for any more: those to requests of a user who has
 * signed out, and those that a newer request of the same action supersedes (see `Overlap`).
 */
export const dropStaleResponses: Middleware = () => {
  /** The requests whose answers are welcome, with the action that sent them. */
  const open = new Map<string, OpenRequest>();

  return (next) => (action) => {
    if (isAction(action) && clearAllReducers.match(action)) {
      markSignOut();
      open.clear();
    }
    if (!isAsyncThunkAction(action)) return next(action);

    const { requestId, arg: argument } = action.meta;
    const name = action.type.slice(0, action.type.lastIndexOf('/'));
    if (isPending(action)) {
      const { newestOnly, newestSuccess } = action.meta as Overlap;
      for (const [id, older] of open) {
        if (older.name !== name) continue;
        if (newestSuccess && shallowEqual(older.argument, argument)) older.newer.add(requestId);
        else if (newestOnly || newestSuccess) open.delete(id);
      }
      open.set(requestId, { name, argument, newer: new Set() });
      return next(action);
    }

    const request = open.get(requestId);
    // A request refused by its own condition was never pending, and changes nothing.
    if (!request) return action;
    open.delete(requestId);
    if (!isFulfilled(action)) return request.newer.size > 0 ? action : next(action);
    for (const [id, older] of open) if (older.newer.has(requestId)) open.delete(id);
    return next(action);
  };
};
