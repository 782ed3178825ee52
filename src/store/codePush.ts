import { createAction, createReducer } from '@reduxjs/toolkit';

export type CodePushSyncStatus =
  | ''
  | 'CHECKING_FOR_UPDATE'
  | 'DOWNLOADING_PACKAGE'
  | 'INSTALLING_UPDATE'
  | 'UP_TO_DATE'
  | 'UPDATE_INSTALLED';

interface CodePushSection {
  codePushSyncStatus: CodePushSyncStatus;
  /** The downloaded share as a text such as "42.50"; the number 0 until a download reports. */
  codePushProgress: string | 0;
}

const initialState: CodePushSection = { codePushSyncStatus: '', codePushProgress: 0 };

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
