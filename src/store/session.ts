import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CugProducts } from '@/api/userRecords';
import type { Session } from '@/http/session';

interface SessionState {
  session: Session | null;
  /** Null until the first response. */
  cug: CugProducts | null;
  fcmToken: string;
}

const initialState: SessionState = { session: null, cug: null, fcmToken: '' };

const slice = createSlice({
  name: 'session',
  initialState,
  reducers: {
    setSession(state, { payload }: PayloadAction<Session>) {
      state.session = payload;
    },
    clearSession(state) {
      state.session = null;
      state.fcmToken = '';
    },
    setFcmToken(state, { payload }: PayloadAction<string>) {
      state.fcmToken = payload;
    },
    setCug(state, { payload }: PayloadAction<CugProducts>) {
      state.cug = payload;
    },
  },
});

export const { setSession, clearSession, setFcmToken, setCug } = slice.actions;
export const sessionReducer = slice.reducer;
