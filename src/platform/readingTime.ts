import { AccessibilityInfo, AppState, Platform } from 'react-native';

const MS_PER_LETTER = 60;

/** Android's "Time to take action", for people who need longer. */
let chosenMs = 0;

function readSetting(): void {
  if (Platform.OS !== 'android') return;
  AccessibilityInfo.getRecommendedTimeoutMillis(0).then(
    (ms) => {
      chosenMs = ms;
    },
    () => {},
  );
}
readSetting();
AppState.addEventListener('change', readSetting);

/** How long a message has to stay that goes by itself. */
export const readingTime = (text: string, leastMs: number): number =>
  Math.max(leastMs, text.length * MS_PER_LETTER, chosenMs);
