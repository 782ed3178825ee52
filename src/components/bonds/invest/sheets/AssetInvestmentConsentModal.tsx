import { useState } from 'react';
import { ConsentPage } from '@/components/common/sheets/ConsentPage';
import { logError } from '@/utils/logError';
import { storeConsent } from './consentRequests';
import { Disclosure } from './Disclosure';
import { ASSET_DISCLOSURE } from './disclosureTexts';

interface Props {
  assetCode: string;
  showModal: boolean;
  setShowModal(isShown: boolean): void;
  /** Called once the consent is stored, just before the sheet closes. */
  callback(hasConsented: true): void;
}

const logConsentError = (error: unknown) => logError('POST Set Consent (Error):', error);

/** The risk disclosure of a bond or a debenture. Its tick outlasts closing and reopening. */
export function AssetInvestmentConsentModal({
  assetCode,
  showModal,
  setShowModal,
  callback,
}: Props) {
  const [isUnderstood, setIsUnderstood] = useState(true);

  async function accept(isStillOpen: () => boolean) {
    const isStored = await storeConsent(assetCode, logConsentError);
    if (!isStored || !isStillOpen()) return;
    callback(true);
    setShowModal(false);
  }

  return (
    <ConsentPage
      isOpen={showModal}
      isUnderstood={isUnderstood}
      setIsUnderstood={setIsUnderstood}
      acceptLabel="Invest"
      onAccept={accept}
      onClose={() => setShowModal(false)}
    >
      <Disclosure blocks={ASSET_DISCLOSURE} />
    </ConsentPage>
  );
}
