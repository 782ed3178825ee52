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

type BondsState = typeof initialState;
type BondsKey = keyof BondsState['loadingStates'];

export const fetchBondsList = createListFetch(
  'bonds/fetchBondsList',
  () => BondsService.getBonds(),
  ({ data = [] }) => byOrder(data.filter(({ isActive }) => isActive === true)),
);

const slice = createSlice({
  name: 'bonds',
  initialState,
  reducers: { resetBondsData: resetLists(initialState), setLoadingState: setListLoadingState },
  extraReducers: (builder) => addListFetch(builder, 'bondsList', fetchBondsList),
});

export const { resetBondsData, setLoadingState } = slice.actions;
export const bondsReducer = slice.reducer;

interface StateWithBonds {
  bonds: BondsState;
}

export const selectBondsList = ({ bonds }: StateWithBonds) => bonds.bondsList;
export const selectBondsListLoading = ({ bonds }: StateWithBonds) =>
  isFirstLoad(bonds, 'bondsList');
export const selectLoadingState = ({ bonds }: StateWithBonds, key: BondsKey) =>
  bonds.loadingStates[key];
export const selectBondsErrors = ({ bonds }: StateWithBonds) => bonds.errors;
export const selectLastFetched = ({ bonds }: StateWithBonds, key: BondsKey) =>
  bonds.lastFetched[key];
