import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FieldRef } from '@/components/common/inputs/Field';
import { Field } from '@/components/common/inputs/Field';
import { platformName } from '@/platform/platformName';
import { ACUMINPRO_FONT } from '@/theme/AcuminProText';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { withoutSpaces } from '@/utils/masks';

interface Props {
  code: string;
  setCode(code: string): void;
  maximumLength: number;
  /** Toggle it to focus the input again. */
  focus: boolean;
  /** Called on every change with whether the code is complete. */
  setIsPinReady(isReady: boolean): void;
}

const FOCUS_DELAY_MS = 500;

/** One box per character. A single invisible input on top of the boxes receives the text. */
export function OTPInputComponent({ code, setCode, maximumLength, focus, setIsPinReady }: Props) {
  const { theme } = useTheme();
  const field = useRef<FieldRef>(null);
  const [hasFocus, setHasFocus] = useState(false);
  const [isCaretInside, setIsCaretInside] = useState(false);
  const isReady = code.length === maximumLength;
  const current = Math.min(code.length, maximumLength - 1);

  // biome-ignore lint/correctness/useExhaustiveDependencies: toggling `focus` refocuses
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [focus]);

  const reportReady = useEffectEvent(setIsPinReady);
  // biome-ignore lint/correctness/useExhaustiveDependencies: one full code may replace another
  useEffect(() => reportReady(isReady), [code, isReady]);
  useEffect(() => () => reportReady(false), []);

  const borderColor = (index: number) =>
    hasFocus && index === current ? Color.Stroke.brand.primary[theme] : Color.Stroke.default[theme];

  return (
    <View style={styles.row}>
      {Array.from({ length: maximumLength }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the boxes never change their order
        <View key={index} style={[styles.box, { borderColor: borderColor(index) }]}>
          {code[index] ? (
            <Text style={styles.character}>{code[index]}</Text>
          ) : (
            <View style={[styles.dot, { backgroundColor: Color.Icon.disabled[theme] }]} />
          )}
        </View>
      ))}
      <Field
        ref={field}
        aria-label="One-time password"
        value={code}
        onChangeText={setCode}
        mask={withoutSpaces}
        maxLength={maximumLength}
        keyboardType="numeric"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        contextMenuHidden
        caretHidden
        // A tap would put the invisible caret between two digits. A code that is selected as a whole stays
        // so, to be replaced.
        onSelectionChange={({ nativeEvent }) =>
          setIsCaretInside(nativeEvent.selection.end < code.length)
        }
        selection={isCaretInside ? { start: code.length, end: code.length } : undefined}
        returnKeyType={platformName === 'ios' ? 'default' : 'none'}
        onFocus={() => setHasFocus(true)}
        onBlur={() => setHasFocus(false)}
        style={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginTop: 28 },
  box: {
    flexShrink: 1,
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: Radius.L,
  },
  character: {
    fontFamily: ACUMINPRO_FONT.REGULAR,
    fontSize: 20,
    lineHeight: 26,
    fontWeight: '400',
    color: 'grey',
  },
  dot: { width: 13, height: 13, borderRadius: 7 },
  // Invisible. Below 0.01, iOS and its screen reader would ignore it.
  field: { ...StyleSheet.absoluteFill, opacity: 0.02, color: 'transparent' },
});
