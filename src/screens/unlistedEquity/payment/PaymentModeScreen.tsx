export function PaymentModeScreen() {
  return null;
}
