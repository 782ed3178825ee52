interface Props {
  showModal: boolean;
  /** The share's ISIN. */
  product: string;
  disclaimer: string;
  onClose(): void;
  /** Called once the consent is stored. */
  onConsent(): void;
}

export function RiskConsentModal(_props: Props) {
  return null;
}
