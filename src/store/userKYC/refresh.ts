import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { UserService } from '@/api/UserService';
import { watchSignOut } from '@/http/signOutWatch';
import { listOf } from '@/utils/readers';
import { fetchKYCState, type StateWithKYC } from './operations';
import { createUpdatedUserDocsWithRejection } from './processRejectedKYC';
import { setLoading, updateUserDocs } from './userKYC';

type Dispatch = ThunkDispatch<StateWithKYC, unknown, UnknownAction>;

/** Reads the documents anew and leaves the steps as they are. Tells whether there are any. */
export const updateUserDocument =
  () =>
  async (dispatch: Dispatch, getState: () => StateWithKYC): Promise<boolean> => {
    const hasLeft = watchSignOut();
    const pan = getState().userKYC.tpdData?.pan ?? '';
    try {
      const pans = await UserService.getPans();
      const remarks = listOf(listOf(pans.data?.data)[0]?.rejectRemarks);
      const documents = listOf((await UserService.getUserDocsWithPan(pan)).data?.data);
      if (documents.length === 0 || hasLeft()) return false;
      dispatch(updateUserDocs(createUpdatedUserDocsWithRejection(documents, remarks)));
      return true;
    } catch {
      return false;
    }
  };

/**
 * Reads the KYC anew after some milliseconds, for changes that take the server a moment. Until then
 * it counts as loading, so no screen may wait in its place: closed too early, it would leave it so.
 */
export const fetchKYCStateLater =
  (delay: number) =>
  async (dispatch: Dispatch): Promise<{ failed: boolean }> => {
    const hasLeft = watchSignOut();
    dispatch(setLoading(true));
    await new Promise((resolve) => setTimeout(resolve, delay));
    if (hasLeft()) return { failed: false };
    return { failed: fetchKYCState.rejected.match(await dispatch(fetchKYCState())) };
  };
