import { UserService } from '@/api/UserService';
import type { BankAccount, ThirdPartyData } from '@/api/userRecords';
import { failureText, serverMessage } from '@/http/HttpError';
import { watchSignOut } from '@/http/signOutWatch';
import { trackSave } from '@/store/userKYC/runningSaves';
import { logError } from '@/utils/logError';
import { capitalize } from '@/utils/text';
import { saveDetails } from '../forms/saveDetails';
import type { Account } from './bankForm';

const POLL_INTERVAL_MS = 4000;
const MAX_PENDING = 5;

const NOT_VERIFIED = 'Your bank verification failed. Please upload a copy of your bank proof.';
const NOT_ADDED = 'Error while adding account';

/** Saves an account as the user's own. Without `added`, a reviewer has yet to verify it. */
export const saveAccount = (
  account: Account,
  added: BankAccount = {},
): Promise<ThirdPartyData | undefined> =>
  saveDetails(
    {
      bankName: added.bankName ?? '',
      branchName: added.branchName ?? '',
      ifscCode: added.ifsc ?? account.ifsc,
      nameInBank: added.name ?? account.name,
      accountType: added.accountType ?? account.accountType,
      accountNumber: added.accountNumber ?? account.accountNumber,
      bankVerified: added.verification ?? { status: 'verification under process' },
    },
    {
      success: 'Bank details saved successfully!',
      failure: 'Something went wrong, unable to save bank details.',
      refusal: 'Something went wrong, unable to save your bank details.',
    },
  );

export type LinkResult = { saved: ThirdPartyData | undefined } | { failure: string };

interface Link {
  /** The account. */
  key: string;
  hasSignedOut(): boolean;
  /** Set while the verification is running. */
  result?: Promise<LinkResult>;
  /** Set from when the account has been added until it has been saved too. */
  added?: BankAccount;
}

/** A verification goes on when its form is left, and the user may start another one. */
let latest: Link | undefined;

const isOutdated = (link: Link) => link !== latest || link.hasSignedOut();

/** Polls for the result of a verification. A slow response doesn't delay the next request. */
function pollVerification(link: Link, validationRequestId: string): Promise<boolean> {
  let pending = 1;
  return new Promise((resolve) => {
    async function check() {
      if (isOutdated(link)) return end(false);
      const { data } = await UserService.getBankVerificationStatus({ validationRequestId });
      if (data.result === 'pending' && pending < MAX_PENDING) pending += 1;
      else end(data.allowBank === true || data.result === 'active');
    }
    function end(isVerified: boolean) {
      clearInterval(timer);
      resolve(isVerified);
    }
    const timer = setInterval(() => void check().catch(() => end(false)), POLL_INTERVAL_MS);
  });
}

async function verify(link: Link, { accountNumber, ifsc, name }: Account): Promise<boolean> {
  const { data } = await UserService.verifyBank({ accountNumber, ifsc, name });
  const id = data.result?.validationRequestId;
  return data.allowBank === true || (!!id && pollVerification(link, id));
}

async function verifyAndAdd(link: Link, account: Account, pan: string): Promise<LinkResult> {
  try {
    if (!link.added) {
      if (!(await verify(link, account)) || isOutdated(link)) return { failure: NOT_VERIFIED };
      const { data } = await UserService.addBank({ ...account, product: 'zefbonds', pan });
      const { success, result = {} } = data;
      if (!success || Object.keys(result).length === 0) {
        return { failure: capitalize(serverMessage(data) ?? NOT_ADDED) };
      }
      link.added = result;
    }
    const saved = isOutdated(link) ? undefined : await saveAccount(account, link.added);
    if (saved) link.added = undefined;
    return { saved };
  } catch (error) {
    logError('Verify bank account (Error):', error);
    return { failure: failureText(error, NOT_VERIFIED) };
  }
}

/**
 * Verifies an account, adds it and saves it. Never adds an account twice for one verification: a
 * repeated call waits for the running one, or saves what has been added. There is no result once
 * another account has been entered, or the user has signed out.
 */
export function linkAccount(account: Account, pan: string): Promise<LinkResult> {
  const key = JSON.stringify([account, pan]);
  const previous = latest?.key === key && !latest.hasSignedOut() ? latest : undefined;
  if (previous?.result) return previous.result;

  const link: Link = { key, hasSignedOut: watchSignOut(), added: previous?.added };
  latest = link;
  const hasWorked = (result: LinkResult) => isOutdated(link) || 'saved' in result;
  const work = verifyAndAdd(link, account, pan);
  link.result = trackSave(work, hasWorked, 'the confirmation of your bank account').then(
    (result) => {
      link.result = undefined;
      return isOutdated(link) ? { saved: undefined } : result;
    },
  );
  return link.result;
}
