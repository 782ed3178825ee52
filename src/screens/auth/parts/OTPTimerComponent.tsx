import { useEffect, useEffectEvent, useState } from 'react';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  /** Called with false when the countdown ends. */
  setShowTimer(shows: boolean): void;
}

const DURATION_S = 30;
const SECOND_MS = 1000;
/** Keeps a slightly early tick from showing the same second again. */
const TICK_TOLERANCE_MS = 50;

/** Counts down until the code can be resent. Remount it to restart. */
export function OTPTimerComponent({ setShowTimer }: Props) {
  const [seconds, setSeconds] = useState(DURATION_S);
  const end = useEffectEvent(() => setShowTimer(false));

  useEffect(() => {
    // Phones stop timers while the user looks for the code in another app, so ask the clock.
    const deadline = Date.now() + DURATION_S * SECOND_MS;
    const timer = setInterval(() => {
      const left = Math.ceil((deadline - Date.now() - TICK_TOLERANCE_MS) / SECOND_MS);
      setSeconds(Math.max(0, left));
      if (left > 0) return;
      clearInterval(timer);
      end();
    }, SECOND_MS);
    return () => clearInterval(timer);
  }, []);

  return (
    <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="mid">
      in {String(seconds).padStart(2, '0')}s
    </Text>
  );
}
