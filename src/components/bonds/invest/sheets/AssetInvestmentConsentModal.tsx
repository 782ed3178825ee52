import { useState } from 'react';
import { logError } from '@/utils/logError';
import { DisclosurePage } from './DisclosurePage';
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
export function AssetInvestmentConsentModal({ assetCode, callback, ...sheet }: Props) {
  const [isUnderstood, setIsUnderstood] = useState(true);
  return (
    <DisclosurePage
      {...sheet}
      product={assetCode}
      blocks={ASSET_DISCLOSURE}
      isUnderstood={isUnderstood}
      setIsUnderstood={setIsUnderstood}
      onConsent={() => callback(true)}
      onError={logConsentError}
    />
  );
}
