import { useEffect, useRef } from 'react';

/** Calls `onChange` whenever `value` differs from the last one, whether it was typed or set. */
export function useValueChange(value: string, onChange: ((value: string) => void) | undefined) {
  const reported = useRef(value);
  useEffect(() => {
    if (value === reported.current) return;
    reported.current = value;
    onChange?.(value);
  }, [value, onChange]);
}
