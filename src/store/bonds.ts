import { createSlice } from '@reduxjs/toolkit';
import { BondsService } from '@/api/BondsService';
import type { AssetRecord } from '@/api/bondRecords';
import {
  addListFetch,
  byOrder,
  createListFetch,
  emptyLists,
  isFirstLoad,
  resetLists,
  setListLoadingState,
} from './cachedLists';

const initialState = emptyLists({ bondsList: [] as AssetRecord[] });

type BondsSection = typeof initialState;
type BondsKey = keyof BondsSection['loadingStates'];

export const fetchBondsList = createListFetch(
  'bonds/fetchBondsList',
  () => BondsService.getBonds(),
  ({ data = [] }) => byOrder(data.filter(({ isActive }) => isActive === true)),
);

const section = createSlice({
  name: 'bonds',
  initialState,
  reducers: { resetBondsData: resetLists(initialState), setLoadingState: setListLoadingState },
  extraReducers: (builder) => addListFetch(builder, 'bondsList', fetchBondsList),
});

export const { resetBondsData, setLoadingState } = section.actions;
export const bondsReducer = section.reducer;

interface StateWithBonds {
  bonds: BondsSection;
}

export const selectBondsList = ({ bonds }: StateWithBonds) => bonds.bondsList;
export const selectBondsListLoading = ({ bonds }: StateWithBonds) =>
  isFirstLoad(bonds, 'bondsList');
export const selectLoadingState = ({ bonds }: StateWithBonds, key: BondsKey) =>
  bonds.loadingStates[key];
export const selectBondsErrors = ({ bonds }: StateWithBonds) => bonds.errors;
export const selectLastFetched = ({ bonds }: StateWithBonds, key: BondsKey) =>
  bonds.lastFetched[key];
