import { useEffect } from 'react';
import { StyleSheet, type TextProps, View } from 'react-native';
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

interface ToastText {
  numberOfLines: number;
}

const DISPLAY_TIME_MS = 3000;

let latest: (ToastShowParams & { endsAt: number }) | undefined;

function showLatest(): void {
  if (!latest) return;
  const { endsAt, ...message } = latest;
  const visibilityTime = endsAt - Date.now();
  if (visibilityTime > 0) Toast.show({ ...message, visibilityTime });
}

/** Shows a toast on the most recently mounted host, so an open modal's host takes precedence. */
export function showToast(
  type: 'success' | 'error',
  text: string,
  numberOfLines = 3,
  position: ToastPosition = 'bottom',
): void {
  const props: ToastText = { numberOfLines };
  const onHide = () => {
    latest = undefined;
  };
  latest = { type, text1: text, position, props, onHide, endsAt: Date.now() + DISPLAY_TIME_MS };
  showLatest();
}

type ToastParams = ToastConfigParams<ToastText> & { text1Props?: TextProps };

const commonProps = ({ isVisible, props, text1Props }: ToastParams) => ({
  contentContainerStyle: styles.content,
  text1Style: styles.text,
  text1Props: { ...text1Props, numberOfLines: props.numberOfLines },
  touchableContainerProps: { role: 'alert', focusable: false, 'aria-hidden': !isVisible } as const,
});

export const toastConfig: ToastConfig = {
  success: (params: ToastParams) => (
    <BaseToast {...params} {...commonProps(params)} style={[styles.toast, styles.success]} />
  ),
  error: (params: ToastParams) => (
    <ErrorToast {...params} {...commonProps(params)} style={[styles.toast, styles.error]} />
  ),
};

/** When a host unmounts with its modal, the current toast moves to the host underneath. */
export function ToastHost() {
  useEffect(() => showLatest, []);
  return (
    <View style={[StyleSheet.absoluteFill, styles.host]}>
      <Toast config={toastConfig} />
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
  content: { paddingHorizontal: Space.S7, paddingVertical: Space.S5 },
  text: {
    marginBottom: 0,
    color: Color.Text.default.LIGHT,
    fontFamily: REDDIT_SANS_FONT.MEDIUM,
    fontSize: 12,
    fontWeight: 'normal',
    lineHeight: 17,
  },
});
