import { AccessibilityInfo } from 'react-native';

/** Lets screen readers speak a text, once they have finished what they are saying. */
export const announce = (text: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
