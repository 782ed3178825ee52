import { Text, TextStyles } from '@/theme/typography';
import { ConsentSheet } from './ConsentSheet';

interface Props {
  showModal: boolean;
  /** The share's ISIN. */
  product: string;
  disclaimer: string;
  onClose(): void;
  /** Called once the consent is stored. */
  onConsent(): void;
}

/** Asks for the user's consent to the risks of one high-risk share. */
export function RiskConsentModal({ showModal, product, disclaimer, onClose, onConsent }: Props) {
  return (
    <ConsentSheet
      isOpen={showModal}
      product={product}
      type="highRiskStock"
      acceptLabel="Continue"
      onConsent={onConsent}
      onClose={onClose}
      onBack={onClose}
    >
      <Text defaultStyle={TextStyles.Paragraph.Regular.M}>{disclaimer}</Text>
    </ConsentSheet>
  );
}
