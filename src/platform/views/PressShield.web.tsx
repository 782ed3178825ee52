import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOUBLE_TAP_MS, notePress } from '../lastPress';

/** The last are cards that repeat one of their buttons. */
const CONTROLS =
  '[role=button], [role=link], [role=tab], [role=checkbox], [role=radio], [role=switch], [aria-hidden=true][tabindex]';

/** Taps and swipes go to what is around a control, which does nothing or scrolls. */
const rule = document.createElement('style');
rule.textContent = `:is(${CONTROLS}) { pointer-events: none !important }`;

let timer: ReturnType<typeof setTimeout>;

export function ignoreSecondTap(): void {
  document.head.append(rule);
  clearTimeout(timer);
  timer = setTimeout(() => rule.remove(), DOUBLE_TAP_MS);
}

export const ignoresTaps = (): boolean => rule.isConnected;

export function PressShield({ children }: { children: ReactNode }) {
  return (
    <View style={styles.app} onPointerDown={notePress}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
