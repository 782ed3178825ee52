import { storeConsent } from '@/components/bonds/invest/sheets/consentRequests';
import { Disclosure } from '@/components/bonds/invest/sheets/Disclosure';
import { BOND_DISCLOSURE } from '@/components/bonds/invest/sheets/disclosureTexts';
import { ConsentPage } from '@/components/common/sheets/ConsentPage';
import { useStatePerShowing } from '@/hooks/useShowing';

interface Props {
  product: string;
  showModal: boolean;
  setShowModal(isShown: boolean): void;
  /** Called once the consent is stored, just before the sheet closes. */
  fetchInvestmentAmount(): void;
}

/** The risk disclosure of the bond page. */
export function TransactionConsentModal({
  product,
  showModal,
  setShowModal,
  fetchInvestmentAmount,
}: Props) {
  const [isUnderstood, setIsUnderstood] = useStatePerShowing(showModal, true);

  async function accept(isStillOpen: () => boolean) {
    const isStored = await storeConsent(product);
    if (!isStored || !isStillOpen()) return;
    fetchInvestmentAmount();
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
      <Disclosure blocks={BOND_DISCLOSURE} />
    </ConsentPage>
  );
}
