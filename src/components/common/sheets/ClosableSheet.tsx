import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Icon } from '../Icon';
import { Touchable } from '../Touchable';
import { Sheet } from './Sheet';

interface Props {
  isOpen: boolean;
  /** The sheet's accessible name. */
  label: string;
  /** Called by the close icon, which is hidden without it. */
  onClose?(): void;
  /** Called on the system back action. Without it, the sheet stays open. */
  onBack?(): void;
  onPressOutside?(): void;
  /** Lets the user drag the sheet down. It must close the sheet. */
  onSwipeDown?(): void;
  /** Shown on the left of the close icon. */
  header?: ReactNode;
  backdrop?: string;
  /** For the content, which has no padding at its sides. */
  style?: StyleProp<ViewStyle>;
  /** Put what can be long into a `ScrollView`: it shrinks to fit the window. */
  children: ReactNode;
}

/** A bottom sheet with a close icon at its top right. */
export function ClosableSheet({ onClose, header, style, children, ...sheet }: Props) {
  const { theme } = useTheme();
  return (
    <Sheet {...sheet} style={styles.sheet}>
      <View style={styles.top}>
        <View style={styles.header}>{header}</View>
        {onClose && (
          <Touchable aria-label="Close" onPress={onClose} style={styles.close}>
            <Icon name="close" size={24} color={Color.Icon.mid[theme]} />
          </Touchable>
        )}
      </View>
      <View style={[styles.content, style]}>{children}</View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { maxHeight: '90%' },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingTop: Space.S5,
    paddingLeft: Space.S7,
    paddingRight: Space.S4,
  },
  header: { flex: 1 },
  close: { padding: 10 },
  content: { flexShrink: 1, paddingBottom: Space.S9 },
});
