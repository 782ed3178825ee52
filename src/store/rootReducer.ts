import { combineReducers, createAction, type UnknownAction } from '@reduxjs/toolkit';
import { appDataReducer } from './appData';
import { bondsReducer } from './bonds';
import { BullionsSlice } from './bullions/bullions';
import { CodePushReducer } from './codePush';
import { fdReducer } from './fd';
import { PushNotificationSlice } from './pushNotifications';
import { sessionReducer } from './session';
import { unlistedEquitiesReducer } from './unlistedEquities';
import { UserReducer } from './user';
import { kycReducer } from './userKYC/userKYC';
import { USStocksSlice } from './usStocks';

export const CLEAR_ALL_REDUCERS = 'CLEAR_ALL_REDUCERS';

/** Resets every slice except the remote config. */
export const clearAllReducers = createAction(CLEAR_ALL_REDUCERS);

/** Clears the persisted product lists so that they are refetched. */
export const dropCachedLists = createAction('DROP_CACHED_LISTS');

const combinedReducer = combineReducers({
  user: UserReducer,
  appData: appDataReducer,
  session: sessionReducer,
  codePush: CodePushReducer,
  pushNotifications: PushNotificationSlice,
  userKYC: kycReducer,
  bonds: bondsReducer,
  unlistedEquities: unlistedEquitiesReducer,
  fd: fdReducer,
  bullions: BullionsSlice,
  usStocks: USStocksSlice,
});

export type RootState = ReturnType<typeof combinedReducer>;

export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (state && dropCachedLists.match(action)) {
    const { bonds, fd, unlistedEquities } = combinedReducer(undefined, action);
    return { ...state, bonds, fd, unlistedEquities };
  }
  if (!clearAllReducers.match(action)) return combinedReducer(state, action);
  const initial = combinedReducer(undefined, action);
  return state ? { ...initial, appData: state.appData } : initial;
}
