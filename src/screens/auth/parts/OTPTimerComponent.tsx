import { useEffect, useEffectEvent, useState } from 'react';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  /** Called with false when the countdown ends. */
  setShowTimer(shows: boolean): void;
}

/** Counts down until the code can be resent. Remount it to restart. */
export function OTPTimerComponent({ setShowTimer }: Props) {
  const [seconds, setSeconds] = useState(30);
  const end = useEffectEvent(() => setShowTimer(false));

  useEffect(() => {
    if (seconds === 0) {
      end();
      return;
    }
    const timer = setTimeout(() => setSeconds(seconds - 1), 1000);
    return () => clearTimeout(timer);
  }, [seconds]);

  return (
    <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="mid">
      in {String(seconds).padStart(2, '0')}s
    </Text>
  );
}
