import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Session } from '@/http/session';

/** Which closed products a user may see: per product a mode and what it allows. */
export type CugProducts = Record<string, { cugMode: boolean; allowed: string[] } | undefined>;

interface SessionSection {
  session: Session | null;
  cug: CugProducts;
  fcmToken: string;
}

const initialState: SessionSection = { session: null, cug: {}, fcmToken: '' };

const section = createSlice({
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

export const { setSession, clearSession, setFcmToken, setCug } = section.actions;
export const sessionReducer = section.reducer;
