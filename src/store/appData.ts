import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Remote configuration: every key with its parsed value. Whoever reads a key checks its shape. */
export type AppData = Record<string, unknown>;

const section = createSlice({
  name: 'appData',
  initialState: {} as { appData?: AppData },
  reducers: {
    setAppData(state, { payload }: PayloadAction<AppData>) {
      state.appData = payload;
    },
    clearAppData(state) {
      state.appData = {};
    },
  },
});

export const { setAppData, clearAppData } = section.actions;
export const appDataReducer = section.reducer;
