import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { ClearOfKeyboard } from './KeyboardScroll';
import { ignoreSecondTap } from './PressShield';
import { QueuedModal } from './QueuedModal';

export type RecaptchaStage = 'loading' | 'checking' | 'puzzle' | 'puzzleHidden';

/** `timeout`: Google's script didn't load in time. `silent`: it loaded, but never answered. */
export type RecaptchaFailure = 'unreachable' | 'timeout' | 'silent' | 'closed';

export type RecaptchaEnd =
  | { outcome: 'token'; value: string }
  | { outcome: 'error'; value: RecaptchaFailure }
  | { outcome: 'expired' };

interface Props {
  stage: RecaptchaStage;
  onEnd(end: RecaptchaEnd): void;
  children?: ReactNode;
}

/** A puzzle has no limit of ours: Google ends it after some minutes. */
const LIMITS: Record<RecaptchaStage, { ms: number; failure: RecaptchaFailure } | undefined> = {
  loading: { ms: 60_000, failure: 'timeout' },
  checking: { ms: 30_000, failure: 'silent' },
  puzzle: undefined,
  // The token of a solved puzzle comes at once. A tap beside the puzzle hides it without a word.
  puzzleHidden: { ms: 10_000, failure: 'closed' },
};

/** Most checks are over by then. */
const CANCEL_DELAY_MS = 5000;

/**
 * Lies over the whole screen, because Google sometimes shows a puzzle. Otherwise it is transparent,
 * but for a button that ends a slow check: iPhones have no back button.
 */
export function RecaptchaFrame({ stage, onEnd, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), CANCEL_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  const fail = useEffectEvent((value: RecaptchaFailure) => onEnd({ outcome: 'error', value }));
  useEffect(() => {
    const limit = LIMITS[stage];
    if (!limit) return;
    const timer = setTimeout(() => fail(limit.failure), limit.ms);
    return () => clearTimeout(timer);
  }, [stage]);

  const close = () => {
    ignoreSecondTap(); // it would land on the button that starts the check
    onEnd({ outcome: 'error', value: 'closed' });
  };
  const canCancel = isSlow || stage === 'puzzle' || stage === 'puzzleHidden';

  return (
    <QueuedModal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={close}>
      <ClearOfKeyboard style={[styles.frame, { paddingTop: top }]}>
        <View style={styles.page}>{children}</View>
        {/* Its place is kept free from the start, or a puzzle would move when it appears. */}
        <View
          style={[
            { height: FOOTER_HEIGHT + bottom, paddingBottom: bottom },
            canCancel && styles.footer,
          ]}
        >
          {canCancel && (
            <Pressable role="button" onPress={close} style={styles.cancel}>
              {stage !== 'puzzle' && <ActivityIndicator size="small" color="grey" />}
              <Text defaultStyle={TextStyles.Paragraph.Medium.M} color="brand.primary">
                Cancel
              </Text>
            </Pressable>
          )}
        </View>
      </ClearOfKeyboard>
    </QueuedModal>
  );
}

/** Covers the button that started the check. */
const FOOTER_HEIGHT = 88;

const styles = StyleSheet.create({
  frame: { flex: 1 },
  page: { flex: 1 },
  footer: { backgroundColor: 'white' },
  cancel: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.S5,
  },
});
