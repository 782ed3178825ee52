import { createSlice } from '@reduxjs/toolkit';

const section = createSlice({ name: 'unlistedEquities', initialState: {}, reducers: {} });

export const unlistedEquitiesReducer = section.reducer;
