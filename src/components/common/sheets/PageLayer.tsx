import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Layer } from './Layer';

interface Props {
  isOpen: boolean;
  /** The page's accessible name. */
  label: string;
  /** Without it, the system's back action does nothing. */
  onBack?(): void;
  /** For options and help texts: see `Layer`. */
  isHarmless?: boolean;
  /** For web pages that can't start over: see `Layer`. */
  staysWhenCovered?: boolean;
  children: ReactNode;
}

/** A full-screen page that slides in over the app and respects the safe area. */
export function PageLayer({ children, ...layer }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Layer {...layer} animationType="slide" transparent={false}>
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>{children}</View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: 640, backgroundColor: '#FFFFFF' },
});
