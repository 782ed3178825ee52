import type { ThunkAction, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { UserService } from '@/api/UserService';
import { type KYCStepKey, StepStatus } from '@/constants/kyc';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { listOf } from '@/utils/readers';
import type { KYCStateResult, KYCStepEntry } from './kycState';
import { fetchKYCState, type StateWithKYC } from './operations';
import { processInProgressKYC } from './processKYCState';
import { createUpdatedUserDocsWithRejection } from './processRejectedKYC';
import { isStepRunning, trackStep, waitForSteps } from './runningSaves';
import { nextStep, positionOf } from './stepOrder';
import {
  editStep,
  goToStep,
  previewStep,
  setCurrentStep,
  setLoading,
  updateUserDocs,
} from './userKYC';

type Dispatch = ThunkDispatch<StateWithKYC, unknown, UnknownAction>;
type Thunk = ThunkAction<unknown, StateWithKYC, unknown, UnknownAction>;

// Several slots may refresh at once, and an older list lacks the newer upload.
let lastRequested = 0;
let lastStored = 0;

/** Refetches the documents without changing the steps. Returns whether any were stored. */
export const updateUserDocument =
  () =>
  async (dispatch: Dispatch, getState: () => StateWithKYC): Promise<boolean> => {
    const hasSignedOut = watchSignOut();
    const pan = getState().userKYC.tpdData?.pan ?? '';
    try {
      const pans = await UserService.getPans();
      const remarks = listOf(listOf(pans.data?.data)[0]?.rejectRemarks);
      const request = ++lastRequested;
      const documents = listOf((await UserService.getUserDocsWithPan(pan)).data?.data);
      if (documents.length === 0 || hasSignedOut()) return false;
      if (request < lastStored) return true;
      lastStored = request;
      dispatch(updateUserDocs(createUpdatedUserDocsWithRejection(documents, remarks)));
      return true;
    } catch {
      return false;
    }
  };

/**
 * Refetches the KYC state after a delay, for changes that the server applies asynchronously. The
 * delay lives here because `loading` is set meanwhile: a screen that unmounted early would leave it
 * set.
 */
export const fetchKYCStateLater =
  (delayMs: number) =>
  async (dispatch: Dispatch): Promise<{ failed: boolean }> => {
    dispatch(setLoading(true));
    if (!(await waitSignedIn(delayMs))) return { failed: false };
    return { failed: fetchKYCState.rejected.match(await dispatch(fetchKYCState())) };
  };

/**
 * For a wizard that is opened again while a step is still being saved: the step would move on and
 * take with it what has been typed since.
 */
export const waitForSave =
  () =>
  async (dispatch: Dispatch, getState: () => StateWithKYC): Promise<void> => {
    if (!isStepRunning()) return;
    const hasSignedOut = watchSignOut();
    const { kycMode, currentStep } = getState().userKYC;
    dispatch(setLoading(true));
    await waitForSteps();
    if (hasSignedOut()) return;
    await dispatch(fetchKYCState());
    // The user may have opened the wizard to edit this step.
    if (kycMode === 'EDIT' && currentStep) dispatch(editStep({ step: currentStep }));
  };

/**
 * The server may list a document late, and keep a remark until the next review. If what it holds leads
 * back to a step that has just been done, this is the step to open instead.
 */
function stepInstead({ kycStatus, steps }: KYCStateResult, done: KYCStepKey) {
  const isLeft = (entry?: KYCStepEntry) =>
    kycStatus === 'REJECTED' ? entry?.status === 'REJECTED' : entry?.status !== 'COMPLETED';
  if (!isLeft(steps[positionOf(done)])) return undefined;
  return steps.slice(positionOf(nextStep(done))).find(isLeft)?.step ?? 'SUBMIT_KYC';
}

/** Opens what follows a step that is done. It is called on the step's last page, whichever that was. */
export const leaveStep =
  (page: KYCStepKey): Thunk =>
  async (dispatch, getState) => {
    const hasSignedOut = watchSignOut();
    const { kycStatus, tpdData, userDocs } = getState().userKYC;
    const step = nextStep(page);
    const isLast = step === 'SUBMIT_KYC';
    if (kycStatus === 'SUCCESSFUL') return dispatch(previewStep({ step: isLast ? null : step }));
    if (kycStatus === 'COMPLETED') return dispatch(editStep({ step }));

    // Not the stored `steps`: each move marks the step after its target as not started.
    const { steps } = processInProgressKYC(tpdData ?? {}, userDocs);
    const isDone = steps[positionOf(step)]?.status === StepStatus.COMPLETED;
    // Only the server's data tell what is left after a correction, or after a step that was skipped.
    if (kycStatus === 'REJECTED' || isDone || isLast) {
      const hasLoaded = fetchKYCState.fulfilled.match(await dispatch(fetchKYCState()));
      if (hasSignedOut()) return;
      if (hasLoaded) {
        const instead = stepInstead(getState().userKYC, page);
        if (instead) dispatch(goToStep({ step: instead }));
        return;
      }
    }
    dispatch(setCurrentStep(step));
  };

/**
 * Moves the wizard after a delay, even if the step has unmounted by then. Not after a sign-out, and
 * not if the user is no longer at `from`.
 */
export const moveLater =
  (from: KYCStepKey, delayMs: number, move: UnknownAction | Thunk = leaveStep(from)) =>
  async (dispatch: Dispatch, getState: () => StateWithKYC): Promise<void> => {
    const isSignedIn = await trackStep(waitSignedIn(delayMs));
    if (isSignedIn && getState().userKYC.currentStep === from) dispatch(move);
  };
