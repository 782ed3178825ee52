interface Props {
  isVisible: boolean;
  investButtonAction(): void;
  onClose(): void;
}

export function ConfirmCancellationModal(_props: Props) {
  return null;
}
