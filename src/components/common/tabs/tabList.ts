import { Platform, type ViewProps } from 'react-native';

/**
 * Makes a row of `role="tab"` a list of tabs. On iOS, React Native has no trait for "tab" and "tablist": only
 * in a "tabbar" does VoiceOver call them tabs. Without `collapsable`, a view that only lays out its children is
 * left out there, and its trait with it.
 */
export const TAB_LIST: ViewProps =
  Platform.OS === 'ios' ? { accessibilityRole: 'tabbar', collapsable: false } : { role: 'tablist' };
