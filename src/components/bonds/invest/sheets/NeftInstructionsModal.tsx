interface Props {
  isOpen: boolean;
  userAmount?: number;
  onClose(isConfirmed: boolean): void;
  onCancel?(): void;
}

export function NeftInstructionsModal(_: Props) {
  return null;
}
