import { useEffect } from 'react';
import {
  ActivityIndicator,
  AppState,
  type AppStateStatus,
  Dimensions,
  StyleSheet,
  type TextProps,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast, {
  BaseToast,
  ErrorToast,
  type ToastConfig,
  type ToastConfigParams,
  type ToastPosition,
  type ToastShowParams,
} from 'react-native-toast-message';
import { Color, Radius, Space } from '@/theme/tokens';
import { REDDIT_SANS_FONT } from '@/theme/typography';
import { announce } from './announce';
import { focusedField, onKeyboardHeight } from './keyboard';
import { DOUBLE_TAP_MS, lastPress } from './lastPress';
import { readingTime } from './readingTime';
import { toastOffset } from './toastOffset';

interface ToastText {
  numberOfLines: number;
}

interface Message extends ToastShowParams {
  props: ToastText;
  displayMs: number;
  /** It tells of money: the next toast waits until it has been read. */
  isResult?: boolean;
  /** A result can be overtaken by another while it waits. */
  isWanted?(): boolean;
  /** It has been on the screen for its time, or isn't wanted any more. */
  onEnd?(): void;
}

const DISPLAY_MS = 3000;
const RESULT_DISPLAY_MS = 7000;
/** A quick response needs no progress. */
const PROGRESS_DELAY_MS = 500;
/** For the host to report the end of a toast by itself. */
const HIDING_MS = 500;
/** Leaves the tab bar free, and the button at the bottom of a page. */
const ABOVE_BUTTONS = 96;
/** From the middle of a button to a toast above it. */
const ABOVE_PRESS = 56;
/** From the middle of a button past the next one, such as "Next" below an upload. */
const BELOW_SUCCESS = 120;
const ABOVE_FIELD = 8;
const BELOW_STATUS_BAR = 60;
const LINE_HEIGHT = 17;
/** Enough for the longest result on a narrow screen. */
const RESULT_LINES = 8;

let latest: (Message & { endsAt: number }) | undefined;
let waiting: Message[] = [];
let holds = 0;
/** Set while the app is in the background, where nobody reads a toast. */
let releaseInForeground: (() => void) | undefined;

const isAwaited = () => latest?.isResult === true && latest.endsAt > Date.now();

let keyboardHeight = 0;
onKeyboardHeight((height) => {
  keyboardHeight = height;
  showLatest(); // at its new place
});

/**
 * Keeps the button free that was pressed last, and the field that is being edited: after a failure,
 * they are needed again. After a success, the button below is.
 */
function bottomOffset({ type, props }: Message): number | undefined {
  const { height } = Dimensions.get('window');
  const pressedAt = height - (lastPress.y ?? 0);
  const belowPress = type === 'success' ? BELOW_SUCCESS : ABOVE_PRESS;
  const keptFree = [{ from: pressedAt - belowPress, to: pressedAt + ABOVE_PRESS }];
  const field = keyboardHeight > 0 && focusedField();
  if (field) keptFree.push({ from: height - field.bottom, to: height - field.top + ABOVE_FIELD });
  const room = { from: keyboardHeight + ABOVE_BUTTONS, to: height - BELOW_STATUS_BAR };
  const toastHeight = props.numberOfLines * LINE_HEIGHT + 2 * Space.S5;
  const offset = toastOffset(toastHeight, room, keptFree);
  return offset > ABOVE_BUTTONS ? offset : undefined;
}

function showLatest(): void {
  if (!latest) return;
  const { endsAt, displayMs, isResult, isWanted, onEnd, ...message } = latest;
  const visibilityTime = endsAt - Date.now();
  if (visibilityTime > 0 && isWanted?.() !== false) {
    Toast.show({ ...message, visibilityTime, bottomOffset: bottomOffset(latest) });
  } else message.onHide?.();
}

function show(message: Message): void {
  if (isAwaited() || releaseInForeground || (message.isResult && holds > 0)) {
    // Of the others only the newest is still worth showing by then.
    waiting = [...waiting.filter(({ isResult }) => isResult), message];
    return;
  }
  const shown = { ...message, endsAt: Date.now() + message.displayMs };
  const finish = () => {
    if (latest !== shown) return;
    message.onEnd?.();
    showNext();
  };
  shown.onHide = finish;
  latest = shown;
  showLatest();
  if (latest === shown && message.text1) announce(message.text1);
  // A host that is unmounted reports no end, and others may be waiting for it.
  if (message.isResult) setTimeout(finish, message.displayMs + HIDING_MS);
}

function showNext(): void {
  latest = undefined;
  if (releaseInForeground) return;
  let next = waiting.shift();
  while (next?.isWanted?.() === false) {
    next.onEnd?.();
    next = waiting.shift();
  }
  if (next) show(next);
}

function hideLatest(): void {
  latest = undefined;
  Toast.hide();
}

/** Shows a toast on the most recently mounted host, so an open modal's host takes precedence. */
export function showToast(
  type: 'success' | 'error',
  text: string,
  numberOfLines = 3,
  position: ToastPosition = 'bottom',
): void {
  const props: ToastText = { numberOfLines };
  show({ type, text1: text, position, props, displayMs: readingTime(text, DISPLAY_MS) });
}

/**
 * Says what the user is waiting for, unless it takes but a moment. Returns the function that hides
 * it.
 */
export function showProgressToast(text: string): () => void {
  const props: ToastText = { numberOfLines: 3 };
  const isThis = (message?: Message) => message?.props === props;
  const timer = setTimeout(
    () => show({ type: 'progress', text1: text, position: 'bottom', props, displayMs: 60_000 }),
    PROGRESS_DELAY_MS,
  );
  return () => {
    clearTimeout(timer);
    waiting = waiting.filter((message) => !isThis(message));
    if (isThis(latest)) Toast.hide();
  };
}

/** Keeps results back while something covers the app. Returns the function that ends this. */
export function holdResultToasts(): () => void {
  holds += 1;
  let isHeld = true;
  if (latest && isAwaited()) {
    waiting = [latest, ...waiting]; // it is shown again, for its whole time
    hideLatest();
  }
  return () => {
    if (isHeld) holds -= 1;
    isHeld = false;
    if (holds === 0 && waiting.length > 0 && !isAwaited()) showNext();
  };
}

function showWaiting(): void {
  const release = releaseInForeground;
  if (AppState.currentState === 'background') return;
  releaseInForeground = undefined;
  release?.();
}

function holdInBackground(state: AppStateStatus): void {
  if (state === 'background') releaseInForeground ??= holdResultToasts();
  // Phones stop timers in the background. The one of an earlier toast is due now, and would hide the next one.
  else setTimeout(showWaiting);
}
AppState.addEventListener('change', holdInBackground);
// Who leaves the app while it starts has gone before the first change.
if (AppState.currentState === 'background') holdInBackground('background');

/**
 * For the result of an order or a payment whose page the user has left. It stays long enough to be
 * read, and no other toast replaces it. If it has to wait, it is shown only if `isWanted` by then.
 * Resolves when it has been on the screen for its time.
 */
export function showResultToast(
  type: 'success' | 'error',
  text: string,
  isWanted?: () => boolean,
): Promise<void> {
  const props: ToastText = { numberOfLines: RESULT_LINES };
  const displayMs = readingTime(text, RESULT_DISPLAY_MS);
  const display = { displayMs, isResult: true, isWanted };
  return new Promise((onEnd) =>
    show({ type, text1: text, position: 'bottom', props, ...display, onEnd }),
  );
}

/** For a sign-out. Nobody else must read them. */
export function dropResultToasts(): void {
  waiting = waiting.filter(({ isResult }) => !isResult);
  if (latest?.isResult) hideLatest();
}

/** A tap that was meant for what it covers must not close it unread. */
const isNew = () =>
  latest !== undefined && Date.now() < latest.endsAt - latest.displayMs + DOUBLE_TAP_MS;

type ToastParams = ToastConfigParams<ToastText> & { text1Props?: TextProps };

const commonProps = ({ isVisible, props, text1Props, hide }: ToastParams) => ({
  onPress: () => isNew() || hide(), // it may cover a button
  contentContainerStyle: styles.content,
  text1Style: styles.text,
  text1Props: { ...text1Props, allowFontScaling: false, numberOfLines: props.numberOfLines },
  touchableContainerProps: { role: 'alert', focusable: false, 'aria-hidden': !isVisible } as const,
});

export const toastConfig: ToastConfig = {
  success: (params: ToastParams) => (
    <BaseToast {...params} {...commonProps(params)} style={[styles.toast, styles.success]} />
  ),
  progress: (params: ToastParams) => (
    <BaseToast
      {...params}
      {...commonProps(params)}
      style={[styles.toast, styles.progress]}
      renderLeadingIcon={() => (
        <ActivityIndicator color={Color.Icon.dim.LIGHT} style={styles.spinner} />
      )}
    />
  ),
  error: (params: ToastParams) => (
    <ErrorToast {...params} {...commonProps(params)} style={[styles.toast, styles.error]} />
  ),
};

/** When a host unmounts with its modal, the current toast moves to the host underneath. */
export function ToastHost() {
  const { bottom } = useSafeAreaInsets();
  useEffect(() => showLatest, []);
  return (
    <View style={[StyleSheet.absoluteFill, styles.host]}>
      <Toast config={toastConfig} bottomOffset={bottom + ABOVE_BUTTONS} />
    </View>
  );
}

const styles = StyleSheet.create({
  // A hidden toast rests below the window, where it would make a browser's page scrollable.
  host: { overflow: 'hidden', pointerEvents: 'box-none' },
  toast: {
    height: 'auto',
    minHeight: 56,
    maxWidth: '95%',
    borderRadius: Radius.M,
    boxShadow: `0 4px 16px ${Color.Stroke.mid.LIGHT}`,
  },
  success: { borderLeftColor: Color.Fill.validation.success.LIGHT },
  error: { borderLeftColor: Color.Fill.validation.error.LIGHT },
  progress: { borderLeftColor: Color.Stroke.mid.LIGHT },
  spinner: { marginLeft: Space.S7 },
  content: { paddingHorizontal: Space.S7, paddingVertical: Space.S5 },
  text: {
    marginBottom: 0,
    color: Color.Text.default.LIGHT,
    fontFamily: REDDIT_SANS_FONT.MEDIUM,
    fontSize: 12,
    fontWeight: 'normal',
    lineHeight: LINE_HEIGHT,
  },
});
