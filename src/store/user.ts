import { createAction, createReducer } from '@reduxjs/toolkit';

interface UserState {
  user: Record<string, unknown> | null;
  error: unknown;
  loading: boolean;
}

const initialState: UserState = { user: null, error: null, loading: false };

export const LOGIN_REQUEST = 'LOGIN_REQUEST';
export const LOGIN_SUCCESS = 'LOGIN_SUCCESS';
export const LOGIN_FAILURE = 'LOGIN_FAILURE';

/** Legacy sign-in state. Nothing dispatches these actions any more. */
export const UserReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(createAction(LOGIN_REQUEST), (state) => {
      state.loading = true;
    })
    .addCase(createAction<Record<string, unknown>>(LOGIN_SUCCESS), (state, { payload }) => {
      state.user = payload;
      state.loading = false;
    })
    .addCase(createAction<unknown>(LOGIN_FAILURE), (state, { payload }) => {
      state.error = payload;
      state.loading = false;
    }),
);
