/**
 * Renders nothing, since null is a valid result for a component.
 */
export default function Older() {
  return null;
}
