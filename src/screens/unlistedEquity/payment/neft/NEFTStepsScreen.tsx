export function NEFTStepsScreen() {
  return null;
}
