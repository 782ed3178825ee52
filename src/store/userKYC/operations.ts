import { createAsyncThunk } from '@reduxjs/toolkit';
import { orRefused } from '@/api/orNone';
import { UserService } from '@/api/UserService';
import type { ThirdPartyData, UserStateRecord } from '@/api/userRecords';
import { USER_STATES } from '@/constants/checkpoints';
import { isUnanswered } from '@/http/HttpError';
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
    {
      state: StateWithKYC;
      rejectValue: string;
      rejectedMeta: { isUnanswered: boolean };
      pendingMeta: object;
    }
  >(
    type,
    async (argument, { getState, rejectWithValue }) => {
      try {
        return await run(argument, getState());
      } catch (error) {
        return rejectWithValue((error as Error).message, { isUnanswered: isUnanswered(error) });
      }
    },
    options,
  );

const newestOnly = { getPendingMeta: () => ({ newestOnly: true }) };

/** Who has details keeps them: a refusal or a 404 can't mean that there are none any more. */
async function loadDetails({ userKYC }: StateWithKYC) {
  const { data: details } = await orRefused(UserService.getThirdPartyData());
  const isMissing = details.success === false || !details.data;
  if (isMissing && userKYC.tpdData?.pan) throw new Error('The KYC details are missing');
  return details;
}

async function readKYCState(state: StateWithKYC): Promise<KYCStateResult> {
  const { success, data: tpdData = null } = await loadDetails(state);
  // Somebody new must be able to begin even after a refusal.
  if (!tpdData?.pan || success === false) return notStarted(tpdData);
  const { pan, email = '' } = tpdData;

  const [{ data: states }, { data: profiles }, { data: documents }] = await Promise.all([
    orRefused(
      UserService.getUserStates({
        headers: productHeader(),
        data: { pan, email, ...USER_STATES.OB_USER_APPROVED },
      }),
    ),
    orRefused(UserService.getPans()),
    orRefused(UserService.getUserDocsWithPan(pan)),
  ]);
  // A refusal takes nothing away that is known, and otherwise counts as none.
  const { kycStatus, userDocs } = state.userKYC;
  const isLost =
    (kycStatus === 'SUCCESSFUL' && !states.results) ||
    (kycStatus === 'REJECTED' && !profiles.data) ||
    (userDocs.length > 0 && !documents.data);
  if (isLost) throw new Error('What is known of the KYC was refused');
  return processKYCState(
    tpdData,
    listOf(documents.data),
    states.results?.obUserApproved ?? false,
    listOf(profiles.data?.[0]?.rejectRemarks),
  );
}

async function readDetails(state: StateWithKYC): Promise<ThirdPartyData | null> {
  const { success, data = null } = await loadDetails(state);
  if (!success) throw new Error('Failed to fetch TPD data');
  return data;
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

export const fetchTPDData = createOperation<ThirdPartyData | null>('fetchTPDData', (_, state) =>
  loadCurrent(() => readDetails(state)),
);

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
    recordOf(
      (await requireSuccess(UserService.getCurrentUserState(query), { allowMissingFlag: true }))
        .data,
    ),
  newestOnly,
);

export const getUserDocs = createOperation<KYCDocument[]>('getUserDocs', async (_, { userKYC }) => {
  const { data } = await UserService.getUserDocsWithPan(userKYC.tpdData?.pan ?? '');
  if (!data?.success) throw new Error('Failed to fetch the documents');
  return markUploaded(listOf(data.data));
});
