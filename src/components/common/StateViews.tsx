import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Touchable } from './Touchable';

/** The default loading state, for screens without a skeleton. */
export function LoadingView() {
  const { theme } = useTheme();
  return (
    <View style={styles.view}>
      <ActivityIndicator color={Color.Icon.brand.primary[theme]} aria-label="Loading" />
    </View>
  );
}

interface MessageProps {
  title: string;
  message?: string;
}

function Message({ title, message }: MessageProps) {
  return (
    <>
      <Text defaultStyle={TextStyles.Title['2XS']} style={styles.centred}>
        {title}
      </Text>
      {message && (
        <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="mid" style={styles.centred}>
          {message}
        </Text>
      )}
    </>
  );
}

/** The empty state of a list. */
export function EmptyView(props: MessageProps) {
  return (
    <View style={styles.view}>
      <Message {...props} />
    </View>
  );
}

interface FailedProps extends Partial<MessageProps> {
  onRetry(): void;
  /** For screens without a back button in the header. */
  onBack?(): void;
}

/** The error state of a failed load, with a retry button. */
export function FailedView({
  title = 'Something went wrong',
  message = 'Please check your connection and try again.',
  onRetry,
  onBack,
}: FailedProps) {
  const { theme } = useTheme();
  return (
    <View style={styles.view}>
      <Message title={title} message={message} />
      {/* `RegularButton` would pull its icon code into the initial bundle. */}
      <Touchable onPress={onRetry} style={[styles.retry, { borderColor: Color.Stroke.mid[theme] }]}>
        <Text defaultStyle={TextStyles.Paragraph.Medium.S}>Try again</Text>
      </Touchable>
      {onBack && (
        <Touchable onPress={onBack} style={styles.back}>
          <Text defaultStyle={TextStyles.Paragraph.Medium.S}>Go back</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.S5,
    padding: Space.S9,
  },
  centred: { textAlign: 'center' },
  back: { justifyContent: 'center', height: 36, paddingHorizontal: Space.S8 },
  retry: {
    justifyContent: 'center',
    height: 36,
    marginTop: Space.S5,
    paddingHorizontal: Space.S8,
    borderWidth: 1,
    borderRadius: Radius.ROUND,
  },
});
