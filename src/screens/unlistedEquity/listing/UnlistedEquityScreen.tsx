export function UnlistedEquityScreen() {
  return null;
}
