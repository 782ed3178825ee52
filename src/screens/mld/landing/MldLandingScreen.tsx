export function MldLandingScreen() {
  return null;
}
