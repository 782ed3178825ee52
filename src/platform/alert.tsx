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

// Android replaces an open alert by the next one, and drops one that is shown in the background.
const queue: AlertArguments[] = [];
let lastShowing = 0;

/** Shows a single "OK" button by default. */
export function showAlert(...alert: AlertArguments): void {
  if (Platform.OS === 'android') {
    queue.push(alert);
    if (queue.length === 1) showFirst();
    void alert[3]?.closeWhen?.then(() => {
      const position = queue.indexOf(alert);
      if (position > 0) queue.splice(position, 1);
    });
  } else {
    Alert.alert(...alert);
  }
}

/** Android doesn't say where an alert was pressed, but it shows them in the middle of the window. */
function mayBeOnAlert({ y }: Place): boolean {
  const { height } = Dimensions.get('window');
  return y > height * 0.15 && y < height * 0.85;
}

function showFirst(): void {
  const [first] = queue;
  if (!first || AppState.currentState !== 'active') return;
  const [title, message, buttons = [], options] = first;
  lastShowing += 1;
  const showing = lastShowing;
  const close = (onPress?: () => void) => {
    if (showing !== lastShowing) return; // the same alert has been shown again
    queue.shift();
    ignoreSecondTap(mayBeOnAlert);
    showFirst();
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
if (Platform.OS === 'android') AppState.addEventListener('change', showFirst);

/** Native alerts need no host. */
export const AlertHost = () => null;
