interface Props {
  isOpen: boolean;
  onClose(): void;
}

export function PriceQuestions(_: Props) {
  return null;
}
