import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Color } from '@/theme/tokens';
import { Layer } from './Layer';

interface Props {
  isOpen: boolean;
  /** The dialog's accessible name. */
  label: string;
  /** Without it, the system's back action does nothing. */
  onBack?(): void;
  /** The card's size and corners. */
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card in the middle of a dimmed screen. */
export function DialogLayer({ style, children, ...layer }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Layer {...layer} animationType="slide">
      <View style={[styles.backdrop, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={[styles.card, style]}>{children}</View>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: { maxWidth: 480, backgroundColor: Color.Fill.default.LIGHT },
});
