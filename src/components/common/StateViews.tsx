import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { joinLastWords } from '@/utils/text';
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

/** Drawn with views, since `Icon` would pull its code into the initial bundle. */
const MARKS = {
  /** An exclamation mark. */
  failed: [
    { width: 4, height: 16 },
    { width: 4, height: 4 },
  ],
  /** Lines on a page. */
  empty: [
    { width: 24, height: 3 },
    { width: 24, height: 3 },
    { width: 14, height: 3 },
  ],
};

function Message({ mark, title, message }: MessageProps & { mark: keyof typeof MARKS }) {
  const { theme } = useTheme();
  const color = mark === 'failed' ? Color.Icon.brand.primary[theme] : Color.Icon.dim[theme];
  return (
    <>
      <View aria-hidden style={[styles.mark, { backgroundColor: Color.Stroke.default[theme] }]}>
        {MARKS[mark].map((size, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the strokes never change
          <View key={index} style={[styles.stroke, size, { backgroundColor: color }]} />
        ))}
      </View>
      <Text defaultStyle={TextStyles.Title['2XS']} style={styles.centred}>
        {joinLastWords(title)}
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
      <Message mark="empty" {...props} />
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
      <Message mark="failed" title={title} message={message} />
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
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.S3,
    width: 56,
    height: 56,
    marginBottom: Space.S3,
    borderRadius: Radius.ROUND,
  },
  stroke: { borderRadius: 2 },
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
