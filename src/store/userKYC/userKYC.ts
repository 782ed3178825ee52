import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { ThirdPartyData, UserStateRecord } from '@/api/userRecords';
import type { KYCMode, KYCStepKey } from '@/constants/kyc';
import { isBankRefused } from './completeness';
import { type KYCDocument, type KYCSliceState, notStarted } from './kycState';
import { moveToStep } from './moveToStep';
import {
  fetchKYCState,
  fetchTPDData,
  getCurrentUserState,
  getUserDocs,
  type StateWithKYC,
  updateThirdPartyData,
  updateThirdPartyWithoutKYCFetch,
} from './operations';

const initialState: KYCSliceState = {
  ...notStarted(),
  loading: true,
  kycMode: null,
  currentUserState: {},
};

const slice = createSlice({
  name: 'kyc',
  initialState,
  reducers: {
    /** Moves the wizard and marks the steps passed so far as completed. */
    setCurrentStep(state, { payload }: PayloadAction<KYCStepKey>) {
      Object.assign(state, moveToStep(state, payload));
    },
    /** Moves the wizard without changing step statuses. */
    goToStep(state, { payload }: PayloadAction<{ step: KYCStepKey }>) {
      state.currentStep = payload.step;
    },
    editStep(state, { payload }: PayloadAction<{ step?: KYCStepKey; mode?: KYCMode }>) {
      if (payload.step) state.currentStep = payload.step;
      state.kycMode = payload.mode ?? 'EDIT';
    },
    /** Without a step the preview ends. */
    previewStep(state, { payload }: PayloadAction<{ step?: KYCStepKey | null; mode?: KYCMode }>) {
      state.currentStep = payload.step ?? null;
      state.kycMode = payload.mode ?? 'PREVIEW';
    },
    updateKYCMode(state, { payload }: PayloadAction<KYCMode | null>) {
      state.kycMode = payload;
    },
    setLoading(state, { payload }: PayloadAction<boolean>) {
      state.loading = payload;
    },
    /**
     * If the response is lost or the app ended meanwhile, the server's next step says whether the KYC
     * was submitted. After an earlier submission it can't: then the changes are submitted once more.
     */
    markSubmitting(state) {
      if (state.currentUserState.state !== 'submitted') state.isSubmitted = undefined;
    },
    markSubmitted(state) {
      state.isSubmitted = true;
    },
    /** A change has to be submitted again. The operations below mark their own. */
    markChanged(state) {
      state.isSubmitted = false;
    },
    expectDocuments(state, { payload }: PayloadAction<KYCSliceState['expectedDocuments']>) {
      state.expectedDocuments = payload;
    },
    proveAccount(state, { payload }: PayloadAction<ThirdPartyData>) {
      state.accountToProve = payload;
    },
    /** Home loads the KYC late in its start-up. Until then the stored one must not be shown. */
    markOutdated(state) {
      state.loading = true;
      state.isOutdated = true;
      if (state.isSubmitted) state.isSubmitted = undefined; // the server will say
    },
    updateUserDocs(state, { payload }: PayloadAction<KYCDocument[]>) {
      state.userDocs = payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(getCurrentUserState.fulfilled, (state, { payload }) => {
        state.currentUserState = payload;
        if (payload.state === 'submitted') state.isSubmitted ??= true;
      })
      .addCase(getCurrentUserState.rejected, (state) => {
        // The last answer still holds, unless a review has ended meanwhile.
        const wasSubmitted = state.currentUserState.state === 'submitted';
        if (wasSubmitted && state.kycStatus === 'COMPLETED') state.isSubmitted ??= true;
      })
      .addCase(getUserDocs.fulfilled, (state, { payload }) => {
        state.userDocs = payload;
      })
      .addMatcher(
        isAnyOf(fetchTPDData.fulfilled, updateThirdPartyWithoutKYCFetch.fulfilled),
        (state, { payload }) => {
          state.tpdData = payload;
        },
      )
      .addMatcher(
        isAnyOf(updateThirdPartyData.fulfilled, updateThirdPartyWithoutKYCFetch.fulfilled),
        (state) => {
          state.isSubmitted = false;
        },
      )
      .addMatcher(isAnyOf(fetchKYCState.pending, updateThirdPartyData.pending), (state) => {
        state.loading = true;
        state.isOutdated = false;
      })
      .addMatcher(
        isAnyOf(fetchKYCState.fulfilled, updateThirdPartyData.fulfilled),
        (state, { payload }) => {
          Object.assign(state, payload, { loading: false, hasLoadFailed: false });
          if (!state.isSubmitted || payload.kycStatus === 'COMPLETED') return;
          // A refused bank account makes a KYC incomplete that is under review.
          state.isSubmitted = isBankRefused(payload.tpdData) ? false : undefined;
        },
      )
      .addMatcher(isAnyOf(fetchKYCState.rejected, updateThirdPartyData.rejected), (state) => {
        state.loading = false;
        state.hasLoadFailed = true;
      }),
});

export const {
  setCurrentStep,
  goToStep,
  editStep,
  previewStep,
  updateKYCMode,
  setLoading,
  markSubmitting,
  markSubmitted,
  markChanged,
  markOutdated,
  expectDocuments,
  proveAccount,
  updateUserDocs,
} = slice.actions;
export const kycReducer = slice.reducer;

export const selectKYCState = ({ userKYC }: StateWithKYC) => userKYC;

const SUBMIT_CHANGES: UserStateRecord = {
  state: 'demat',
  msg: 'Continue your KYC\nSubmit your changes for review.',
  action: { app: { screen: 'Profile' } },
};

/** The server may still speak of a KYC as submitted that the user has changed since. */
export const selectNextStep = ({ userKYC }: StateWithKYC): UserStateRecord =>
  userKYC.currentUserState.state === 'submitted' && userKYC.isSubmitted === false
    ? SUBMIT_CHANGES
    : userKYC.currentUserState;

/** Nothing is known about the user's KYC. The initial state would tell even an approved user to start. */
export const selectIsKYCUnknown = ({ userKYC }: StateWithKYC): boolean =>
  !userKYC.loading && !!userKYC.hasLoadFailed && !userKYC.tpdData;
