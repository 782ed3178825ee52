import { useState } from 'react';

/**
 * `value` while a sheet is open, and its last one after that, so that the sheet doesn't change as
 * it slides out. Values are compared by identity.
 */
export function useLastShown<Value>(value: Value, isOpen: boolean): Value {
  const [last, setLast] = useState(value);
  if (isOpen && !Object.is(value, last)) setLast(value);
  return isOpen ? value : last;
}
