import { isAction, isAsyncThunkAction, isPending, type Middleware } from '@reduxjs/toolkit';
import { markSignOut } from '@/http/signOutWatch';
import { clearAllReducers } from './rootReducer';

export { watchSignOut as watchReset } from '@/http/signOutWatch';

/**
 * Keeps answers out of the store that nobody waits for any more: those to requests of a user who has
 * signed out, and, for actions that ask for it (`newestOnly`), those to all but the newest request.
 */
export const dropLateAnswers: Middleware = () => {
  /** The requests whose answers are welcome, with the action that sent them. */
  const open = new Map<string, string>();

  return (next) => (action) => {
    if (isAction(action) && clearAllReducers.match(action)) {
      markSignOut();
      open.clear();
    }
    if (!isAsyncThunkAction(action)) return next(action);

    const { requestId } = action.meta;
    const name = action.type.slice(0, action.type.lastIndexOf('/'));
    if (isPending(action)) {
      if ((action.meta as { newestOnly?: boolean }).newestOnly) {
        for (const [older, sender] of open) if (sender === name) open.delete(older);
      }
      open.set(requestId, name);
      return next(action);
    }
    // A request refused by its own condition was never pending, and changes nothing.
    return open.delete(requestId) ? next(action) : action;
  };
};
