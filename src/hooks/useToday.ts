import { useEffect, useState } from 'react';
import { inIndia } from '@/utils/dates';

const startOfToday = () => inIndia().startOf('day').valueOf();

/** The first moment of the day in India, for what holds until midnight. A page can be open for longer. */
export function useToday(): number {
  const [today, setToday] = useState(startOfToday);
  useEffect(() => {
    const midnight = inIndia(today).add(1, 'day').valueOf();
    const timer = setTimeout(() => setToday(startOfToday()), Math.max(1000, midnight - Date.now()));
    return () => clearTimeout(timer);
  }, [today]);
  return today;
}
