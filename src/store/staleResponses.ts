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

/** How overlapping requests of a thunk are resolved; set in the meta of its pending action. */
interface OverlapPolicy {
  /** Only the newest request counts, even if it fails. */
  newestOnly?: boolean;
  /** An older request for the same argument may still succeed, until a newer one has. */
  newestSuccess?: boolean;
}

interface PendingRequest {
  name: string;
  argument: unknown;
  /** The newer requests that overlap this one. */
  newer: Set<string>;
}

/**
 * Drops stale thunk results: those requested before a sign-out, and those superseded by a newer
 * request of the same thunk (see `OverlapPolicy`).
 */
export const dropStaleResponses: Middleware = () => {
  /** Requests whose results are still accepted, by request id. */
  const pending = new Map<string, PendingRequest>();

  return (next) => (action) => {
    if (isAction(action) && clearAllReducers.match(action)) {
      markSignOut();
      pending.clear();
    }
    if (!isAsyncThunkAction(action)) return next(action);

    const { requestId, arg: argument } = action.meta;
    const name = action.type.slice(0, action.type.lastIndexOf('/'));
    if (isPending(action)) {
      const { newestOnly, newestSuccess } = action.meta as OverlapPolicy;
      for (const [id, older] of pending) {
        if (older.name !== name) continue;
        if (newestSuccess && shallowEqual(older.argument, argument)) older.newer.add(requestId);
        else if (newestOnly || newestSuccess) pending.delete(id);
      }
      pending.set(requestId, { name, argument, newer: new Set() });
      return next(action);
    }

    const request = pending.get(requestId);
    // Either stale, or cancelled by its `condition` and never pending.
    if (!request) return action;
    pending.delete(requestId);
    if (!isFulfilled(action)) return request.newer.size > 0 ? action : next(action);
    for (const [id, older] of pending) if (older.newer.has(requestId)) pending.delete(id);
    return next(action);
  };
};
