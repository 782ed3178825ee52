import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { RegularButton } from './buttons/RegularButton';

/** For a screen whose design has no placeholder of its own while it loads. */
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
  const { theme } = useTheme();
  return (
    <>
      <Text defaultStyle={TextStyles.Title['2XS']} style={styles.centred}>
        {title}
      </Text>
      {message && (
        <Text
          defaultStyle={TextStyles.Paragraph.Regular.S}
          style={[styles.centred, { color: Color.Text.mid[theme] }]}
        >
          {message}
        </Text>
      )}
    </>
  );
}

/** For a list without entries: what would stand here, and how it gets there. */
export function EmptyView(props: MessageProps) {
  return (
    <View style={styles.view}>
      <Message {...props} />
    </View>
  );
}

interface FailedProps extends Partial<MessageProps> {
  onRetry(): void;
}

/** For what could not be loaded, with the way to try again. */
export function FailedView({
  title = 'Something went wrong',
  message = 'Please check your connection and try again.',
  onRetry,
}: FailedProps) {
  return (
    <View style={styles.view}>
      <Message title={title} message={message} />
      <RegularButton size="S" style="secondary" label="Try again" onPress={onRetry} />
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
});
