interface Props {
  assetCode: string;
  showModal: boolean;
  setShowModal(isShown: boolean): void;
  callback(hasConsented: true): void;
}

export function AssetInvestmentConsentModal(_: Props) {
  return null;
}
