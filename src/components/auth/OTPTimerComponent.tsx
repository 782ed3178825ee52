import { useEffect, useEffectEvent, useState } from 'react';
import { useTheme } from '@/theme/ThemeContext';
import { Color } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  /** Told false when the time is up. */
  setShowTimer(shows: boolean): void;
}

/** Counts down until a code can be asked for again. A new one starts anew. */
export function OTPTimerComponent({ setShowTimer }: Props) {
  const { theme } = useTheme();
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
    <Text defaultStyle={TextStyles.Paragraph.Regular.S} style={{ color: Color.Text.mid[theme] }}>
      in {String(seconds).padStart(2, '0')}s
    </Text>
  );
}
