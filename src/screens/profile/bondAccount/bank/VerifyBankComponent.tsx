/*
 * Takes a bank account from the form to a saved record. The button hands `verify` to `save`, and a
 * refusal opens the failure sheet. From there the user either uploads a proof, after which the
 * refused account is saved as still to be verified, or starts again with an empty form. `sheet`
 * holds one name at a time, so the two sheets are never open together.
 */
import { useRef, useState } from 'react';
import { useIsMounted } from '@/hooks/useIsMounted';
import { useTimeout } from '@/hooks/useTimeout';
import { showToast } from '@/platform/toast';
import { useUserDocuments } from '../documents/useUserDocuments';
import { type DetailsProps, useDetailsForm } from '../forms/useDetailsForm';
import { AddBankForm } from './AddBankForm';
import { type Account, type BankForm, EMPTY_FORM, readBankForm, toAccount } from './bankForm';
import { FailureSheet, ProofSheet } from './bankSheets';
import { linkAccount, saveAccount } from './linkAccount';

/** The sheets slide out before anything else changes. */
const BEFORE_UPLOAD_MS = 500;
const BEFORE_RETRY_MS = 300;

interface Refusal {
  /** The form may have been edited since. */
  account: Account;
  reason: string;
}

/** Verifies a bank account and adds it, or takes a proof of it. */
export function VerifyBankComponent(props: DetailsProps) {
  const { thirdpartyData } = props;
  const { values, change, field, save, isSaving } = useDetailsForm(props, readBankForm);
  const { documents, reload } = useUserDocuments(thirdpartyData?.pan, !!thirdpartyData?.pan);
  const [sheet, setSheet] = useState<'failure' | 'proof'>();
  const [refusal, setRefusal] = useState<Refusal>();
  // A ref changes at once, while `refusal` keeps the value of its render. `finishUpload` compares
  // the two to find out whether its refusal still stands.
  const latestRefusal = useRef(refusal);
  const schedule = useTimeout();
  const isMounted = useIsMounted();

  async function verify(form: BankForm) {
    const account = toAccount(form);
    // Cleared before waiting, so that an upload which ends during a new verification doesn't save
    // the account refused earlier.
    latestRefusal.current = undefined;
    const result = await linkAccount(account, thirdpartyData?.pan ?? '');
    if ('saved' in result) return result.saved;
    // The verification outlives the screen. Once the user has left, there is no sheet to open, so
    // a toast gives the reason.
    if (isMounted.current) {
      latestRefusal.current = { account, reason: result.failure };
      setRefusal(latestRefusal.current);
      setSheet('failure');
    } else showToast('error', result.failure);
    return undefined;
  }

  function uploadProof() {
    setSheet(undefined);
    schedule(() => setSheet('proof'), BEFORE_UPLOAD_MS);
  }

  function retry() {
    // Withdraws the refusal, so an upload that is still running can no longer save the old
    // account.
    latestRefusal.current = undefined;
    setSheet(undefined);
    schedule(() => change(EMPTY_FORM), BEFORE_RETRY_MS);
  }

  function finishUpload() {
    // Another account may have been entered since the file was chosen.
    if (refusal && refusal === latestRefusal.current) {
      setSheet(undefined);
      // Saves the account that was refused, not what the form holds now. Without a second argument
      // it is stored with the status "verification under process".
      save(() => saveAccount(refusal.account));
    }
    return reload();
  }

  return (
    <>
      <AddBankForm values={values} field={field} isBusy={isSaving} onSubmit={() => save(verify)} />
      <FailureSheet
        isOpen={sheet === 'failure'}
        reason={refusal?.reason ?? ''}
        onUpload={uploadProof}
        onRetry={retry}
      />
      <ProofSheet
        isOpen={sheet === 'proof'}
        onClose={() => setSheet(undefined)}
        owner={thirdpartyData}
        documents={documents}
        onUploaded={finishUpload}
      />
    </>
  );
}
