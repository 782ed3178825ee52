interface Props {
  message: string;
  buttonText?: string;
  buttonAction?(): void;
}

export function BottomStripComponent(_props: Props) {
  return null;
}
