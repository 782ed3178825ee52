interface Props {
  digioConfirmationModal: boolean;
  isOrderCreateLoading: boolean;
  createDigioOrder(): void;
  onClose(): void;
}

export function DigioConfirmationModalUS(_props: Props) {
  return null;
}
