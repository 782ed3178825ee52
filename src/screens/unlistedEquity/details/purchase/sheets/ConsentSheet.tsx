import type { ReactNode } from 'react';
import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { ConsentPage } from '@/components/common/sheets/ConsentPage';
import { useStatePerShowing } from '@/hooks/useShowing';
import { isCancelled } from '@/http/HttpError';
import { productHeader } from '@/http/productHost';
import { showAlert } from '@/platform/alert';
import { logError } from '@/utils/logError';

interface Props {
  isOpen: boolean;
  /** The share's ISIN. */
  product: string;
  type: 'highRiskStock' | 'obTransaction';
  acceptLabel: string;
  /** Called just before the consent is sent. */
  onAccept?(): void;
  /** Called once the consent is stored, unless the sheet was closed meanwhile. */
  onConsent(): void;
  onClose(): void;
  onBack(): void;
  /** The text that the user consents to. */
  children: ReactNode;
}

const NOT_STORED = 'Something went wrong, unable to store the consent.';

/** A full-screen risk notice that stores the user's consent. */
export function ConsentSheet({ product, type, onAccept, onConsent, ...page }: Props) {
  const [isUnderstood, setIsUnderstood] = useStatePerShowing(page.isOpen, true);

  function acceptConsent(isStillOpen: () => boolean) {
    onAccept?.();
    return UnlistedEquityService.setConsent({
      headers: productHeader(product),
      data: { consent: true, type },
    }).then(
      ({ data }) => {
        if (!isStillOpen()) return;
        if (data.successs) onConsent();
        else showAlert('', data.error || NOT_STORED);
      },
      (error) => {
        logError('POST Set Consent (Error):', error);
        if (isStillOpen() && !isCancelled(error)) showAlert('', NOT_STORED);
      },
    );
  }

  return (
    <ConsentPage
      {...page}
      isUnderstood={isUnderstood}
      setIsUnderstood={setIsUnderstood}
      onAccept={acceptConsent}
    />
  );
}
