import { useEffect } from 'react';
import {
  Keyboard,
  Modal,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  // biome-ignore lint/style/noRestrictedImports: drawn in the system's font, outside the app's theme
  Text,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullWindowOverlay } from 'react-native-screens';
import { type OpenPrompt, useTopPrompt } from './renderPrompt';

/**
 * Shows the stand-ins' prompts above everything else. `Alert` allows only three buttons on Android.
 */
export function PromptHost() {
  const prompt = useTopPrompt();
  if (!prompt) return null;

  // iOS won't present a modal while a sheet or the lock screen is open.
  if (Platform.OS === 'ios') {
    return (
      <FullWindowOverlay>
        <PromptSheet prompt={prompt} />
      </FullWindowOverlay>
    );
  }
  return (
    <Modal
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => prompt.answer(undefined)}
    >
      <PromptSheet prompt={prompt} />
    </Modal>
  );
}

function PromptSheet({ prompt: { title, message, choices, answer } }: { prompt: OpenPrompt }) {
  const { bottom } = useSafeAreaInsets();
  useEffect(() => Keyboard.dismiss(), []);

  return (
    <View style={styles.backdrop}>
      <ScrollView
        style={styles.sheet}
        contentContainerStyle={[styles.content, { paddingBottom: PADDING + bottom }]}
      >
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {message ? <Text style={styles.message}>{message}</Text> : null}
        <View style={styles.choices}>
          {choices.map((choice) => (
            <Pressable
              key={choice}
              role="button"
              onPress={() => answer(choice)}
              style={styles.choice}
            >
              <Text style={styles.label}>{choice}</Text>
            </Pressable>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const PADDING = 24;

// Styled like system UI rather than the app, to match the browser version.
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: {
    flexGrow: 0,
    maxHeight: '85%',
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    backgroundColor: 'white',
  },
  content: { padding: PADDING, gap: 6 },
  title: { color: '#1F1F1F', fontSize: 20, fontWeight: '600', textAlign: 'center' },
  message: { color: '#5F6368', fontSize: 16, textAlign: 'center' },
  choices: { gap: 8, marginTop: 18 },
  choice: {
    paddingVertical: 13,
    paddingHorizontal: 20,
    borderRadius: 24,
    backgroundColor: '#E8F0FE',
  },
  label: { color: '#0B57D0', fontSize: 15, fontWeight: '600', textAlign: 'center' },
});
