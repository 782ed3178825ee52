import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInputKeyPressEvent, View } from 'react-native';
import type { FieldRef } from '@/components/common/inputs/Field';
import { Field } from '@/components/common/inputs/Field';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { REDDIT_SANS_FONT } from '@/theme/typography';
import { CODE_LENGTH, editCode } from './editCode';

interface Props {
  code: string;
  setCode(code: string): void;
  /** `focus()` focuses the first box. */
  ref?: Ref<{ focus(): void }>;
}

/** OTP input with one field per digit. */
export function CodeBoxes({ code, setCode, ref }: Props) {
  const { theme } = useTheme();
  const fields = useRef<(FieldRef | null)[]>([]);
  // Native ignores `preventDefault` and also fires a change, which would delete a second digit.
  const deletedByKey = useRef(false);
  const isCaretAtStart = useRef(false);
  const [focusedBox, setFocusedBox] = useState<number>();
  useImperativeHandle(ref, () => ({ focus: () => fields.current[0]?.focus() }), []);

  const edit = (index: number, text: string) => {
    const next = editCode(code, index, text, isCaretAtStart.current);
    setCode(next.code);
    fields.current[next.focus]?.focus();
  };

  const changeText = (index: number, text: string) => {
    const isHandled = text === '' && deletedByKey.current;
    deletedByKey.current = false;
    if (!isHandled) edit(index, text);
  };

  /**
   * Handles keys that may fire no change event: Backspace left of a digit or in an empty box, and
   * retyping the same digit.
   */
  const pressKey = (index: number, event: TextInputKeyPressEvent) => {
    const { key } = event.nativeEvent;
    deletedByKey.current = key === 'Backspace' && index < code.length;
    if (key === 'Backspace') edit(code[index] ? index : Math.max(index - 1, 0), '');
    else if (key === code[index]) edit(index, key);
    else return;
    event.preventDefault(); // or the browser applies the key to the newly focused box
  };

  return (
    <View style={styles.row}>
      {Array.from({ length: CODE_LENGTH }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the boxes never change their order
        <View key={index} style={styles.cell}>
          <Field
            ref={(field) => {
              fields.current[index] = field;
            }}
            aria-label={`Digit ${index + 1} of the OTP`}
            value={code[index] ?? ''}
            onChangeText={(text) => changeText(index, text)}
            onKeyPress={(event) => pressKey(index, event)}
            onSelectionChange={({ nativeEvent }) => {
              isCaretAtStart.current = nativeEvent.selection.end === 0;
            }}
            onFocus={() => setFocusedBox(index)}
            onBlur={() => setFocusedBox(undefined)}
            selectTextOnFocus
            keyboardType="number-pad"
            autoComplete="one-time-code"
            textContentType="oneTimeCode"
            style={[styles.box, focusedBox === index && styles.focused]}
          />
          {!code[index] && focusedBox !== index && (
            <View style={[styles.dot, { backgroundColor: Color.Icon.disabled[theme] }]} />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Space.S5 },
  cell: { flexShrink: 1, width: 66, height: 66, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: '100%',
    height: '100%',
    padding: 0,
    borderWidth: 1,
    borderColor: '#E0E0E0',
    borderRadius: Radius.L,
    fontFamily: REDDIT_SANS_FONT.REGULAR,
    fontSize: 18,
    textAlign: 'center',
  },
  focused: { borderColor: '#F15D2A' },
  dot: { position: 'absolute', width: 13, height: 13, borderRadius: 7, pointerEvents: 'none' },
});
