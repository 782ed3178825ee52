import type { View } from 'react-native';

/** On phones only text fields have a focus, and no list has any. */
export const hasFocus = (_view: View): boolean => false;
