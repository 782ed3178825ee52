export default function Inputs() {
  return null;
}
