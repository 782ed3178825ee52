import {
  createElement,
  type KeyboardEvent,
  type MouseEvent,
  useEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { createEmitter } from '@/utils/createEmitter';
import { joinLastWords } from '@/utils/text';
import type { AlertButton, AlertOptions } from './alert';
import { ignoreSecondTap } from './views/PressShield';

interface OpenAlert extends AlertOptions {
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
}

let queue: readonly OpenAlert[] = [];
let lastId = 0;
const changes = createEmitter<void>();

function setQueue(next: readonly OpenAlert[]): void {
  queue = next;
  changes.emit();
}

export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [],
  options?: AlertOptions,
): void {
  const alertButtons = buttons.length > 0 ? buttons : [{ text: 'OK' }];
  lastId += 1;
  const alert = { ...options, id: lastId, title, message, buttons: alertButtons };
  setQueue([...queue, alert]);
  void options?.closeWhen?.then(() => close(alert));
}

function close(closed: OpenAlert, button?: AlertButton): void {
  if (!queue.includes(closed)) return;
  setQueue(queue.filter((alert) => alert !== closed));
  ignoreSecondTap();
  button?.onPress?.();
}

/** What Escape presses, if there is one. */
const safeButtonOf = ({ buttons }: OpenAlert) =>
  buttons.find(({ style, onPress }) => style === 'cancel' || !onPress);

function handleEscape(alert: OpenAlert): void {
  const safeButton = safeButtonOf(alert);
  if (safeButton || alert.cancelable) close(alert, safeButton);
}

/** The second tap of a double tap must not answer what nobody has read. */
const READING_MS = 600;

/** Returns the function that closes it, which gives the focus back. Removing it would not. */
function open(dialog: HTMLDialogElement | null): () => void {
  dialog?.showModal();
  dialog?.animate({ opacity: [0, 1] }, 150);
  return () => dialog?.close();
}

/** Renders the oldest queued alert above everything else, including open modals. */
export function AlertHost() {
  const [alert] = useSyncExternalStore(changes.subscribe, () => queue);
  return alert ? <AlertDialog key={alert.id} alert={alert} /> : null;
}

function AlertDialog({ alert }: { alert: OpenAlert }) {
  const { title, message, buttons, cancelable } = alert;
  const [isReadable, setIsReadable] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsReadable(true), READING_MS);
    return () => clearTimeout(timer);
  }, []);

  return createElement(
    'dialog',
    {
      ref: open,
      role: 'alertdialog',
      'aria-label': title || message,
      'aria-describedby': message ? 'alert-message' : undefined,
      style: BACKDROP,
      tabIndex: -1, // keeps focus in the dialog after a tap outside the buttons
      closedby: 'none',
      onKeyUp(event: KeyboardEvent) {
        if (event.key !== 'Escape') return;
        event.stopPropagation(); // an open modal below would close too
        handleEscape(alert);
      },
      onClose: () => close(alert, safeButtonOf(alert)), // for browsers without "closedby" support
      onClick(event: MouseEvent) {
        if (cancelable && event.target === event.currentTarget) close(alert);
      },
    },
    <View style={styles.card}>
      {title !== '' && <Text defaultStyle={TextStyles.Title['2XS']}>{joinLastWords(title)}</Text>}
      {!!message && (
        <Text
          nativeID="alert-message"
          defaultStyle={TextStyles.Paragraph.Regular.S}
          style={title !== '' && styles.message}
        >
          {message}
        </Text>
      )}
      <View style={[styles.buttons, buttons.length > 2 && styles.column]}>
        {buttons.map((button) => (
          <DialogButton
            key={button.text}
            button={button}
            disabled={!isReadable}
            isMain={button === buttons.at(-1) && button.style !== 'cancel'}
            onPress={() => close(alert, button)}
          />
        ))}
      </View>
    </View>,
  );
}

interface DialogButtonProps {
  button: AlertButton;
  disabled: boolean;
  isMain: boolean;
  onPress(): void;
}

function DialogButton({ button, disabled, isMain, onPress }: DialogButtonProps) {
  const fill = button.style === 'destructive' ? styles.destructive : styles.main;
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, isMain && fill, pressed && styles.pressed]}
    >
      <Text
        defaultStyle={TextStyles.Paragraph.Medium.S}
        style={[styles.label, isMain && styles.onFill]}
      >
        {button.text}
      </Text>
    </Pressable>
  );
}

const BACKDROP = {
  boxSizing: 'border-box',
  display: 'flex',
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  padding: Space.S9,
  border: 0,
  outline: 'none',
  background: Color.Fill.opacity[400].LIGHT,
};

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 360,
    margin: 'auto', // unlike flex centring, keeps the top of a long text scrollable
    padding: Space.S9,
    borderRadius: Radius['2XL'],
    backgroundColor: Color.Fill.default.LIGHT,
  },
  message: { marginTop: Space.S5, color: Color.Text.mid.LIGHT },
  // Labels that don't fit side by side stand one above the other, the main one first.
  buttons: { flexDirection: 'row', flexWrap: 'wrap-reverse', gap: Space.S6, marginTop: Space.S9 },
  column: { flexDirection: 'column-reverse', flexWrap: 'nowrap' },
  button: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 'auto',
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Space.S7,
    borderRadius: Radius.ROUND,
    borderWidth: 1,
    borderColor: Color.Stroke.mid.LIGHT,
  },
  main: {
    borderColor: Color.Fill.brand.primary.LIGHT,
    backgroundColor: Color.Fill.brand.primary.LIGHT,
  },
  destructive: {
    borderColor: Color.Fill.validation.error.LIGHT,
    backgroundColor: Color.Fill.validation.error.LIGHT,
  },
  label: { textAlign: 'center' },
  onFill: { color: Color.Text['on-primary'].default.LIGHT },
  pressed: { opacity: 0.6 },
});
