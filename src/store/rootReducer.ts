import { combineReducers, createAction, type UnknownAction } from '@reduxjs/toolkit';
import { appDataReducer } from './appData';
import { CodePushReducer } from './codePush';
import { PushNotificationSlice } from './pushNotifications';
import { sessionReducer } from './session';
import { UserReducer } from './user';

export const CLEAR_ALL_REDUCERS = 'CLEAR_ALL_REDUCERS';

/** Puts every section back to its start, except what remote configuration brought. */
export const clearAllReducers = createAction(CLEAR_ALL_REDUCERS);

const sections = combineReducers({
  user: UserReducer,
  appData: appDataReducer,
  session: sessionReducer,
  codePush: CodePushReducer,
  pushNotifications: PushNotificationSlice,
});

export type RootState = ReturnType<typeof sections>;

export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (!clearAllReducers.match(action)) return sections(state, action);
  const initial = sections(undefined, action);
  return state ? { ...initial, appData: state.appData } : initial;
}
