import { useState } from 'react';
import { useTimeout } from '@/hooks/useTimeout';
import { useUserDocuments } from '../documents/useUserDocuments';
import { type DetailsProps, useDetailsForm } from '../forms/useDetailsForm';
import { AddBankForm } from './AddBankForm';
import { type BankForm, EMPTY_FORM, readBankForm, toAccount } from './bankForm';
import { FailureSheet, ProofSheet } from './bankSheets';
import { linkAccount, saveAccount } from './linkAccount';

/** The sheets slide out before anything else changes. */
const BEFORE_UPLOAD_MS = 500;
const BEFORE_RETRY_MS = 300;

/** Verifies a bank account and adds it, or takes a proof of it. */
export function VerifyBankComponent(props: DetailsProps) {
  const { thirdpartyData } = props;
  const { values, change, field, save, isSaving } = useDetailsForm(props, readBankForm);
  const { documents, reload } = useUserDocuments(thirdpartyData?.pan);
  const [sheet, setSheet] = useState<'failure' | 'proof'>();
  const [failure, setFailure] = useState('');
  const schedule = useTimeout();

  async function verify(form: BankForm) {
    const result = await linkAccount(toAccount(form), thirdpartyData?.pan ?? '');
    if ('saved' in result) return result.saved;
    setFailure(result.failure);
    setSheet('failure');
    return undefined;
  }

  function uploadProof() {
    setSheet(undefined);
    schedule(() => setSheet('proof'), BEFORE_UPLOAD_MS);
  }

  function retry() {
    setSheet(undefined);
    schedule(() => change(EMPTY_FORM), BEFORE_RETRY_MS);
  }

  function finishUpload() {
    void reload();
    setSheet(undefined);
    save((form) => saveAccount(toAccount(form)));
  }

  return (
    <>
      <AddBankForm values={values} field={field} isBusy={isSaving} onSubmit={() => save(verify)} />
      <FailureSheet
        isOpen={sheet === 'failure'}
        reason={failure}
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
