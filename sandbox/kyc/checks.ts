/*
 * Exposes the PAN, demat and bank checks as endpoints, leaving the rules to the imported functions
 * and translating their results into responses. A bank account can be linked at once by penny
 * drop, or in steps: request verification, poll with the returned id until it is active, then post
 * the account to `/bank/accounts`. Polling alone links nothing. `readAccount` gives the three bank
 * endpoints that take an account the same shape, whichever field names the client used.
 */
import type { PanHolder, BankAccount as SavedAccount } from '@/api/userRecords';
import { refuse, respond } from '../http';
import { createRouter, type SandboxContext } from '../router';
import { currentUser } from '../signIn';
import {
  addAccount,
  type BankAccount,
  isVerified,
  pennyDrop,
  startVerification,
  verificationStatus,
} from './bankAccounts';
import { checkPan } from './pan';
import { isApproved, kycOf } from './record';
import { findBranch, findParticipant } from './registers';

/** Reads a bank account. Some endpoints call the fields `ifsc` and `name`. */
async function readAccount({ req }: SandboxContext): Promise<BankAccount> {
  const { accountNumber = '', accountType, ...body } = await req.json();
  // The short names count only if the long ones are absent: an empty `ifscCode` is kept even when
  // `ifsc` is filled. What is missing altogether becomes an empty string, which the bank check
  // answers with `unknown`.
  const { ifscCode = body.ifsc ?? '', nameInBank = body.name ?? '' } = body;
  return { accountNumber, accountType, ifscCode, nameInBank };
}

/** PAN, demat and bank account verification. */
export const checks = createRouter()
  .post('/digioEsign/getUserNameFromPan', async (context) => {
    const person = await currentUser(context);
    const body = await context.req.json();
    const holder = checkPan(context.get('sandbox'), person, body);
    // `checkPan` returns either the holder or, as a string, the reason for refusing.
    if (typeof holder === 'string') return refuse(context, holder);
    const panHolder: PanHolder = { full_name: holder.name, pan: body.pan, status: 'valid' };
    return respond(context, panHolder);
  })
  .post('/cvl/users/isKYCValid', async (context) => {
    const person = await currentUser(context);
    const { pan } = await context.req.json();
    // The PAN must be the user's own and their KYC approved; another person's PAN is `invalid`
    // here even if that person is approved.
    const isValid = isApproved(person) && kycOf(person).details.pan === pan;
    return respond(context, { description: { action: isValid ? 'valid' : 'invalid' } });
  })
  .post('/dpList/validate', async (context) => {
    await currentUser(context);
    const { dpId } = await context.req.json();
    const dpName = findParticipant(dpId);
    if (!dpName) return refuse(context, 'No depository participant has this demat number.');
    return respond(context, [{ dpId, dpName }], { message: 'Verified' });
  })
  .get('/razorpay/validate/ifsc/:code', async (context) => {
    await currentUser(context);
    const branch = findBranch(context.req.param('code'));
    if (!branch) return refuse(context, 'No branch has this IFSC code');
    return respond(context, { bank: branch.bankName, branch: branch.branchName });
  })
  .post('/hyperverge/kyc/bank/pennydrop', async (context) => {
    const person = await currentUser(context);
    const result = pennyDrop(person, await readAccount(context));
    // By now the account is already linked with a failed status. An NRE account is reported as a
    // success with a flag, though it was not linked, so clients must look at `isNreAccount`.
    if (result === 'unknown') return refuse(context, 'Your bank could not verify this account.');
    return respond(context, { result: { isNreAccount: result === 'nre' } });
  })
  .post('/bse/banks/verify', async (context) => {
    const person = await currentUser(context);
    const account = await readAccount(context);
    // An account that the record already holds as verified needs no polling, so no request id is
    // sent.
    if (isVerified(person, account)) return context.json({ success: true, allowBank: true });
    const validationRequestId = startVerification(person, account);
    return context.json({ success: true, allowBank: false, result: { validationRequestId } });
  })
  .get('/bse/banks/verify/status', async (context) => {
    const person = await currentUser(context);
    // Without an id the status is `failed`, as for an id that this user never received.
    const result = verificationStatus(person, context.req.query('validationRequestId'));
    return context.json({ success: true, result, allowBank: result === 'active' });
  })
  .post('/bank/accounts', async (context) => {
    const person = await currentUser(context);
    const account = await readAccount(context);
    // On success this has already linked the account, replacing the one the user invested from.
    const refusal = addAccount(person, account);
    if (refusal) return refuse(context, refusal);
    const { nameInBank: name, ifscCode: ifsc, accountNumber, accountType } = account;
    const result: SavedAccount = {
      ...{ name, ifsc, accountNumber, accountType, ...findBranch(ifsc) },
      verification: { status: 'verified' },
    };
    return context.json({ success: true, result, message: 'Bank account added' });
  });
