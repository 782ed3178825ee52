import { useState } from 'react';

/** Starts at the minimum. A reload of the asset keeps the user's choice unless the minimum changed. */
export function useUnits<Units>(minUnits: Units) {
  const [choice, setChoice] = useState({ minUnits, units: minUnits });
  const units = choice.minUnits === minUnits ? choice.units : minUnits;
  return [units, (next: Units) => setChoice({ minUnits, units: next })] as const;
}
