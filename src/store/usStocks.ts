import { createSlice } from '@reduxjs/toolkit';

const section = createSlice({ name: 'USStocksSlice', initialState: {}, reducers: {} });

export const USStocksSlice = section.reducer;
