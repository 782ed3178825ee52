interface Props {
  product: string;
  showModal: boolean;
  setShowModal(isShown: boolean): void;
  fetchInvestmentAmount(): void;
}

export function TransactionConsentModal(_: Props) {
  return null;
}
