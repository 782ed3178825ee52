import { createSlice } from '@reduxjs/toolkit';

const section = createSlice({ name: 'kyc', initialState: {}, reducers: {} });

export const kycReducer = section.reducer;
