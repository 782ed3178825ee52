import { UserService } from '@/api/UserService';
import { errorMessage, failureText, serverMessage } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { requireSuccess } from '@/http/requireSuccess';
import { watchSignOut } from '@/http/signOutWatch';
import { trackChange } from '@/store/userKYC/changes';
import { type Applicant, INVALID_PAN } from './applicantRules';

const PAN_FAILED = 'Something went wrong, unable to validate the PAN.';
const DEMAT_FAILED = 'Something went wrong, unable to validate the DEMAT.';
const SAVE_FAILED = 'Something went wrong, unable to save user details.';
const PROCESS_FAILED = 'Something went wrong, unable to process the new user details.';

/** The start of a demat number identifies its depository participant. */
const DP_ID_LENGTH = 8;

export interface CheckResult {
  /** Absent if the check passed. */
  error?: string;
  /** Of the PAN's holder, or of the depository participant. */
  name?: string;
}

/** A refusal has an empty `name`; a failed request has none. */
export async function checkPan(pan: string): Promise<CheckResult> {
  try {
    const { data: body } = await UserService.validatePAN(pan);
    if (!body.success) return { error: serverMessage(body) ?? PAN_FAILED, name: '' };
    const holder = body.data;
    const name = holder?.full_name?.trim() ?? '';
    return holder?.status?.toLowerCase() === 'valid' ? { name } : { error: INVALID_PAN, name };
  } catch (error) {
    logFailure('PAN check (Error):', error);
    return { error: failureText(error, PAN_FAILED) };
  }
}

export async function checkDemat(demat: string): Promise<CheckResult> {
  try {
    const { data: body } = await UserService.validateDemat(demat.slice(0, DP_ID_LENGTH));
    if (!body.success) return { error: serverMessage(body) ?? DEMAT_FAILED };
    const { dpId, dpName } = body.data?.[0] ?? {};
    return dpId && dpName ? { name: dpName } : { error: DEMAT_FAILED };
  } catch (error) {
    logFailure('Demat check (Error):', error);
    return { error: failureText(error, DEMAT_FAILED) };
  }
}

type Details = Pick<Applicant, 'pan' | 'name' | 'demat'>;

let newestDetails: Details | undefined;

const isNewest = ({ pan, name, demat }: Details) =>
  pan === newestDetails?.pan && name === newestDetails.name && demat === newestDetails.demat;

/** Saves the details and has the user processed. Resolves with a message if either failed. */
export async function saveApplicant(details: Details): Promise<string | undefined> {
  const hasSignedOut = watchSignOut();
  newestDetails = details;
  const failure = await save(details);
  // A slow save may have overwritten newer details, with which the user has gone on.
  for (let saved = details; !isNewest(saved) && !hasSignedOut(); ) {
    saved = newestDetails;
    await save(saved);
  }
  return failure;
}

async function save(details: Details): Promise<string | undefined> {
  let fallback = SAVE_FAILED;
  try {
    await requireSuccess(trackChange(UserService.updateThirdPartyData(details)), { fallback });
    fallback = PROCESS_FAILED;
    await UserService.processUser();
    return undefined;
  } catch (error) {
    logFailure('Save applicant (Error):', error);
    return errorMessage(error, fallback);
  }
}
