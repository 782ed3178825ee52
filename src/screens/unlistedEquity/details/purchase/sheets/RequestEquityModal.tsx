interface Props {
  showIntentModal: boolean;
  intentMessage: string;
  setShowIntentModal(isShown: boolean): void;
}

export function RequestEquityModal(_props: Props) {
  return null;
}
