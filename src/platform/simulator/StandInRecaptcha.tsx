import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text, TextStyles } from '@/theme/typography';
import { type RecaptchaEnd, RecaptchaFrame } from '../views/RecaptchaFrame';
import { addDeviceControls, simulatedSetting } from './deviceControls';

const ENDS = {
  token: { outcome: 'token', value: 'sandbox-token' },
  expired: { outcome: 'expired' },
  unreachable: { outcome: 'error', value: 'unreachable' },
} satisfies Record<string, RecaptchaEnd>;

const behaviour = simulatedSetting<keyof typeof ENDS | 'puzzle' | 'silence'>('recaptcha', 'token');
addDeviceControls({ setRecaptcha: behaviour.set });

const RESPONSE_MS = 300;

/** Google's bot check in the sandbox. */
export function StandInRecaptcha({ onEnd }: { onEnd(end: RecaptchaEnd): void }) {
  const [current] = useState(behaviour.get);
  const [isHidden, setIsHidden] = useState(false);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (current === 'puzzle' || current === 'silence') return;
    const timer = setTimeout(() => end(ENDS[current]), RESPONSE_MS);
    return () => clearTimeout(timer);
  }, [current]);

  if (current === 'silence') return <RecaptchaFrame stage="loading" onEnd={onEnd} />;
  if (current !== 'puzzle') return null;
  return (
    <RecaptchaFrame stage={isHidden ? 'puzzleHidden' : 'puzzle'} onEnd={onEnd}>
      {!isHidden && (
        // Google's puzzles go away when the user taps beside them.
        <Pressable style={styles.page} onPress={() => setIsHidden(true)}>
          <View style={styles.puzzle}>
            <Text defaultStyle={TextStyles.Title['2XS']}>Are you a person?</Text>
            <Pressable role="button" style={styles.answer} onPress={() => onEnd(ENDS.token)}>
              <Text style={styles.answerText}>I am a person</Text>
            </Pressable>
          </View>
        </Pressable>
      )}
    </RecaptchaFrame>
  );
}

// Styled like Google's, not like the app.
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', padding: 10 },
  puzzle: {
    width: '100%',
    maxWidth: 400,
    height: '100%',
    maxHeight: 580,
    justifyContent: 'space-between',
    padding: 20,
    borderWidth: 1,
    borderColor: '#CCCCCC',
    backgroundColor: 'white',
  },
  answer: { alignItems: 'center', padding: 14, backgroundColor: '#1A73E8' },
  answerText: { color: 'white' },
});
