export function HowIpoWorksComponent() {
  return null;
}
