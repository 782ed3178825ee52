import { useEffect, useState } from 'react';

/** Returns true once something has been loading for too long, and stays so. */
export function useIsLate(isLoading: boolean, maxMs: number): boolean {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setIsLate(true), maxMs);
    return () => clearTimeout(timer);
  }, [isLoading, maxMs]);
  return isLate;
}
