import { DisclosurePage } from '@/components/bonds/invest/sheets/DisclosurePage';
import { BOND_DISCLOSURE } from '@/components/bonds/invest/sheets/disclosureTexts';
import { useStatePerShowing } from '@/hooks/useShowing';

interface Props {
  product: string;
  showModal: boolean;
  setShowModal(isShown: boolean): void;
  /** Called once the consent is stored, just before the sheet closes. */
  fetchInvestmentAmount(): void;
}

/** The risk disclosure of the bond page. */
export function TransactionConsentModal({ fetchInvestmentAmount, ...sheet }: Props) {
  const [isUnderstood, setIsUnderstood] = useStatePerShowing(sheet.showModal, true);
  return (
    <DisclosurePage
      {...sheet}
      blocks={BOND_DISCLOSURE}
      isUnderstood={isUnderstood}
      setIsUnderstood={setIsUnderstood}
      onConsent={fetchInvestmentAmount}
    />
  );
}
