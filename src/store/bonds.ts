import { createSlice } from '@reduxjs/toolkit';

const section = createSlice({ name: 'bonds', initialState: {}, reducers: {} });

export const bondsReducer = section.reducer;
