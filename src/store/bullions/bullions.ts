import { createSlice } from '@reduxjs/toolkit';

const section = createSlice({ name: 'BullionsSlice', initialState: {}, reducers: {} });

export const BullionsSlice = section.reducer;
