import { createAsyncThunk } from '@reduxjs/toolkit';
import { UserService } from '@/api/UserService';
import type { ThirdPartyData, UserStateRecord } from '@/api/userRecords';
import { USER_STATES } from '@/constants/checkpoints';
import { productHeader } from '@/http/productHost';
import { requireSuccess } from '@/http/requireSuccess';
import { listOf, recordOf } from '@/utils/readers';
import { text } from '@/utils/schema';
import { loadCurrent, trackChange } from './changes';
import { type KYCDocument, type KYCSliceState, type KYCStateResult, notStarted } from './kycState';
import { markUploaded, processKYCState } from './processKYCState';

export interface StateWithKYC {
  userKYC: KYCSliceState;
}

/** Creates an async thunk that rejects with the error message. */
const createOperation = <Result, Argument = void>(
  type: string,
  run: (argument: Argument, state: StateWithKYC) => Promise<Result>,
  options?: { getPendingMeta(): object },
) =>
  createAsyncThunk<
    Result,
    Argument,
    { state: StateWithKYC; rejectValue: string; pendingMeta: object }
  >(
    type,
    async (argument, { getState, rejectWithValue }) => {
      try {
        return await run(argument, getState());
      } catch (error) {
        return rejectWithValue((error as Error).message);
      }
    },
    options,
  );

const newestOnly = { getPendingMeta: () => ({ newestOnly: true }) };

async function readKYCState({ userKYC }: StateWithKYC): Promise<KYCStateResult> {
  const { data: details } = await UserService.getThirdPartyData();
  const knownPan = userKYC.tpdData?.pan;
  // What is known hasn't come to nothing. Somebody new must be able to begin all the same.
  const isRefused = details.success === false || !details.data;
  if (knownPan && isRefused) throw new Error('The KYC was refused');
  const tpdData = details?.data ?? null;
  const { pan, email = '' } = tpdData ?? {};
  if (!tpdData || !pan || details.success === false) return notStarted(tpdData);

  const states = UserService.getUserStates({
    headers: productHeader(),
    data: { pan, email, ...USER_STATES.OB_USER_APPROVED },
  });
  // Nor may one pass for a KYC without an approval or documents.
  const options = { allowMissingFlag: true };
  const [{ results }, { data: profiles }, { data: documents }] = await Promise.all([
    requireSuccess(states, options),
    requireSuccess(UserService.getPans(), options),
    requireSuccess(UserService.getUserDocsWithPan(pan), options),
  ]);
  const hadDocuments = pan === knownPan && userKYC.userDocs.length > 0;
  if (hadDocuments && !documents) throw new Error('The documents were refused');
  return processKYCState(
    tpdData,
    listOf(documents),
    results?.obUserApproved ?? false,
    listOf(listOf(profiles)[0]?.rejectRemarks),
  );
}

async function readDetails(): Promise<ThirdPartyData | null> {
  const { data } = await UserService.getThirdPartyData();
  if (!data?.success) throw new Error('Failed to fetch TPD data');
  return data.data ?? null;
}

/** Refetches all KYC data and derives the user's progress. */
export const fetchKYCState = createOperation<KYCStateResult>(
  'fetchKYCState',
  (_, state) => loadCurrent(() => readKYCState(state)),
  newestOnly,
);

/** Saves some of the details, then refetches all KYC data. */
export const updateThirdPartyData = createOperation(
  'updateThirdPartyData',
  async (changes: ThirdPartyData, state) => {
    await requireSuccess(trackChange(UserService.updateThirdPartyData(changes)));
    return loadCurrent(() => readKYCState(state));
  },
);

export const fetchTPDData = createOperation('fetchTPDData', () => loadCurrent(readDetails));

/** Saves some of the details without recomputing the steps; the caller picks the next step. */
export const updateThirdPartyWithoutKYCFetch = createOperation(
  'updateThirdPartyWithoutKYCFetch',
  async (changes: ThirdPartyData) => {
    const { data: saved } = await trackChange(UserService.updateThirdPartyData(changes));
    // A refusal may have no message: each step has its own text for that.
    if (!saved.success) throw new Error(text(saved.msg) ?? text(saved.message));
    const { data: details } = await loadCurrent(UserService.getThirdPartyData);
    if (!details.success) throw new Error();
    return details.data ?? {};
  },
);

export const getCurrentUserState = createOperation(
  'getCurrentUserState',
  async (query: { currentAction?: string } | undefined): Promise<UserStateRecord> =>
    recordOf((await UserService.getCurrentUserState(query)).data?.data),
  newestOnly,
);

export const getUserDocs = createOperation<KYCDocument[]>('getUserDocs', async (_, { userKYC }) => {
  const { data } = await UserService.getUserDocsWithPan(userKYC.tpdData?.pan ?? '');
  if (!data?.success) throw new Error('Failed to fetch the documents');
  return markUploaded(listOf(data.data));
});
