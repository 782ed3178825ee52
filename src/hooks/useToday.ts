import { useEffect, useState } from 'react';
import { inIndia } from '@/utils/dates';

const DAY_MS = 24 * 60 * 60 * 1000; // India has no summer time

const startOfToday = () => inIndia().startOf('day').valueOf();

/** The first moment of the day in India, for what holds until midnight. A page can be open for longer. */
export function useToday(): number {
  const [today, setToday] = useState(startOfToday);
  useEffect(() => {
    const left = today + DAY_MS - Date.now();
    const timer = setTimeout(() => setToday(startOfToday()), Math.max(1000, left));
    return () => clearTimeout(timer);
  }, [today]);
  return today;
}
