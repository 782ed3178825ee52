import { Alert, AppState, Dimensions, Platform } from 'react-native';
import type { Place } from './lastPress';
import { ignoreSecondTap } from './views/PressShield';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?(): void;
}

export interface AlertOptions {
  /** Whether a tap outside dismisses the alert. */
  cancelable?: boolean;
  /** Takes the alert back. Phones can't close one that is open already. */
  closeWhen?: Promise<unknown>;
}

type AlertArguments = [
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
];

// Neither system shows an alert from the background. Android also replaces an open one by the next.
let waiting: AlertArguments[] = [];
/** On Android only: iOS stacks alerts. */
let open: AlertArguments | undefined;
let lastShowing = 0;

/** Shows a single "OK" button by default. */
export function showAlert(...alert: AlertArguments): void {
  waiting.push(alert);
  if (!open) showNext();
  void alert[3]?.closeWhen?.then(() => {
    waiting = waiting.filter((other) => other !== alert);
  });
}

/** Android doesn't say where an alert was pressed, but it shows them in the middle of the window. */
function mayBeOnAlert({ y }: Place): boolean {
  const { height } = Dimensions.get('window');
  return y > height * 0.15 && y < height * 0.85;
}

function showNext(): void {
  // iOS is "inactive" below its own notices, where alerts can be shown.
  if (AppState.currentState === 'background') return;
  if (Platform.OS === 'ios') {
    for (const alert of waiting.splice(0)) Alert.alert(...alert);
    return;
  }
  open ??= waiting.shift();
  if (!open) return;
  const [title, message, buttons = [], options] = open;
  lastShowing += 1;
  const showing = lastShowing;
  const close = (onPress?: () => void) => {
    if (showing !== lastShowing) return; // the same alert has been shown again
    open = undefined;
    ignoreSecondTap(mayBeOnAlert);
    showNext();
    onPress?.();
  };
  const alertButtons = buttons.length > 0 ? buttons : [{ text: 'OK' }];
  Alert.alert(
    title,
    message,
    alertButtons.map((button) => ({ ...button, onPress: () => close(button.onPress) })),
    { ...options, onDismiss: close },
  );
}

// Also for an alert that is open: Android may have dropped it if the app was just leaving.
AppState.addEventListener('change', showNext);

/** Native alerts need no host. */
export const AlertHost = () => null;
