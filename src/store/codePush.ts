/*
 * Keeps the sync status and the download progress of an update in the store. Each action
 * overwrites one field with its payload and leaves the other alone, so a new status does not take
 * the progress back to 0.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

export type CodePushSyncStatus =
  | ''
  | 'CHECKING_FOR_UPDATE'
  | 'DOWNLOADING_PACKAGE'
  | 'INSTALLING_UPDATE'
  | 'UP_TO_DATE'
  | 'UPDATE_INSTALLED';

interface CodePushState {
  codePushSyncStatus: CodePushSyncStatus;
  /** Percent downloaded, as a string such as "42.50"; the number 0 until progress is reported. */
  codePushProgress: string | 0;
}

const initialState: CodePushState = { codePushSyncStatus: '', codePushProgress: 0 };

/**
 * These strings are the action types themselves, so a plain action with the same type and a
 * payload reaches the reducer as well.
 */
export const SET_CODEPUSH_SYNC_STATUS = 'SET_CODEPUSH_SYNC_STATUS';
export const SET_CODEPUSH_PROGRESS = 'SET_CODEPUSH_PROGRESS';

export const setCodePushSyncStatus = createAction<CodePushSyncStatus>(SET_CODEPUSH_SYNC_STATUS);
export const setCodePushProgress = createAction<string>(SET_CODEPUSH_PROGRESS);

export const CodePushReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setCodePushSyncStatus, (state, { payload }) => {
      state.codePushSyncStatus = payload;
    })
    .addCase(setCodePushProgress, (state, { payload }) => {
      state.codePushProgress = payload;
    }),
);
