import { ConsentPage } from '@/components/common/sheets/ConsentPage';
import { storeConsent } from './consentRequests';
import { Disclosure } from './Disclosure';
import type { DisclosureBlock } from './disclosureTexts';

interface Props {
  product: string;
  showModal: boolean;
  setShowModal(isShown: boolean): void;
  blocks: readonly DisclosureBlock[];
  isUnderstood: boolean;
  setIsUnderstood(isUnderstood: boolean): void;
  /** Called once the consent is stored, just before the page closes. */
  onConsent(): void;
  onError?(error: unknown): void;
}

/** The risks of a product, with the button that stores the user's consent to them. */
export function DisclosurePage({
  product,
  showModal,
  setShowModal,
  blocks,
  onConsent,
  onError,
  ...tick
}: Props) {
  async function accept(isStillOpen: () => boolean) {
    if (!(await storeConsent({ product, isStillOpen, onError }))) return;
    onConsent();
    setShowModal(false);
  }

  return (
    <ConsentPage
      {...tick}
      isOpen={showModal}
      acceptLabel="Invest"
      onAccept={accept}
      onClose={() => setShowModal(false)}
    >
      <Disclosure blocks={blocks} />
    </ConsentPage>
  );
}
