import { createAsyncThunk, createSlice } from '@reduxjs/toolkit';
import {
  type StocksQuery,
  type USStockAsset,
  type USStocksKycStatus,
  USStocksService,
} from '@/api/USStocksService';
import { HttpError } from '@/http/HttpError';

export interface USStocksState {
  kyc: USStocksKycStatus;
  /** Whether `kyc` is what the server said last. */
  isKycKnown: boolean;
  isKycLoading: boolean;
  isKycError: boolean;
  kycErrorMessage: string;
  /** By category: "popular" and "trending". */
  stocks: Partial<Record<string, USStockAsset[]>>;
  /** Shared by all categories. */
  isStocksLoading: boolean;
  isStocksError: boolean;
  stocksErrorMessage: string;
}

const initialState: USStocksState = {
  kyc: {},
  isKycKnown: false,
  isKycLoading: false,
  isKycError: false,
  kycErrorMessage: '',
  stocks: {},
  isStocksLoading: false,
  isStocksError: false,
  stocksErrorMessage: '',
};

interface ThunkConfig {
  rejectValue: string;
  pendingMeta: object;
}

export async function loadAccountStatus(): Promise<USStocksKycStatus> {
  const { data: body } = await USStocksService.fetchUserKycStatus();
  const { success = body.data !== undefined, data = {} } = body;
  // Without a word on the account, a refusal must not pass for none: the user could open a second one.
  if (!success && !data.customerId && !data.accountReason) throw new HttpError('badResponse');
  return data;
}

/** A late response from before the account was opened must not overwrite the newer status. */
const newestOnly = { getPendingMeta: () => ({ newestOnly: true }) };

/** Takes a status that has just been loaded, or loads it. */
export const fetchUserKyc = createAsyncThunk<
  USStocksKycStatus,
  USStocksKycStatus | undefined,
  ThunkConfig
>(
  'fetchUserKyc',
  async (loaded, { rejectWithValue }) => {
    try {
      return loaded ?? (await loadAccountStatus());
    } catch (error) {
      return rejectWithValue((error as Error).message);
    }
  },
  newestOnly,
);

export const fetchStocksList = createAsyncThunk<
  { category: string; data: USStockAsset[] },
  StocksQuery | undefined,
  ThunkConfig
>('fetchStocksList', async (query, { rejectWithValue }) => {
  const { page = 1, perPage = 3, sortBy = 'popular' } = query ?? {};
  try {
    const { data: body } = await USStocksService.fetchStocksList({ page, sortBy, perPage });
    return { category: sortBy, data: body.data?.slice(0, perPage) ?? [] };
  } catch (error) {
    return rejectWithValue((error as Error).message);
  }
});

/** The lists on the US stocks page. */
export const TOP_STOCKS: readonly StocksQuery[] = [
  { page: 1, sortBy: 'popular' },
  { page: 1, sortBy: 'trending' },
];

const slice = createSlice({
  name: 'USStocksSlice',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(fetchUserKyc.pending, (state) => {
        state.isKycError = false;
        state.isKycLoading = true;
      })
      .addCase(fetchUserKyc.fulfilled, (state, { payload }) => {
        state.isKycLoading = false;
        state.kyc = payload;
        state.isKycKnown = true;
      })
      .addCase(fetchUserKyc.rejected, (state, { payload }) => {
        state.isKycError = true;
        state.isKycKnown = false;
        state.isKycLoading = false;
        state.kycErrorMessage = payload || 'Failed to fetch KYC status';
      })
      .addCase(fetchStocksList.pending, (state) => {
        state.isStocksError = false;
        state.isStocksLoading = true;
      })
      .addCase(fetchStocksList.fulfilled, (state, { payload }) => {
        state.isStocksLoading = false;
        state.stocks[payload.category] = payload.data;
      })
      .addCase(fetchStocksList.rejected, (state, { payload, meta }) => {
        state.stocks[meta.arg?.sortBy ?? 'popular'] ??= [];
        state.isStocksError = true;
        state.isStocksLoading = false;
        state.stocksErrorMessage = payload || 'Failed to fetch Stocks';
      });
  },
});

export const USStocksSlice = slice.reducer;
