interface Props {
  isVisible: boolean;
  /** True for "Explore", false for the close icon. */
  onClose(explores: boolean): void;
}

export function PaymentSuccessModal(_props: Props) {
  return null;
}
