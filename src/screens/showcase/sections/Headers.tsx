export default function Headers() {
  return null;
}
