export default function Sheets() {
  return null;
}
