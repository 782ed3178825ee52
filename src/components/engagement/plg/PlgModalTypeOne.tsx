interface Props {
  visible?: boolean;
  label1?: string;
  label2?: string;
  imageUri?: string;
  imagePadding?: number;
  onCancel?(): void;
  onConfirm?(): void;
  onClose?(): void;
  callSupport?(): void;
}

export function PlgModalTypeOne(_props: Props) {
  return null;
}
