import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FailedAccount } from '@/components/bullions/FailedAccount';
import { useTrading } from '@/components/bullions/useBullionAccount';
import { Header } from '@/components/common/headers/Header';
import { Screen } from '@/components/common/Screen';
import { LoadingView } from '@/components/common/StateViews';
import { presses } from '@/platform/lastPress';
import { KeyboardBar } from './KeyboardBar';

interface Props {
  /** Behind the status bar, the back arrow and the heading. */
  background?: string;
  heading?: ReactNode;
  /** Returns to the previous screen by default. */
  onBack?(): void;
  children: ReactNode;
}

/** For touches on icons, and on what is disabled while a payment is awaited. */
function noteTouch(): boolean {
  presses.emit();
  return false;
}

/** A page about gold or silver, with its own back arrow. */
export function BullionScreen({ background, heading, onBack, children }: Props) {
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const { isLoading, hasFailed, ...account } = useTrading();
  return (
    <View style={styles.fill} onStartShouldSetResponderCapture={noteTouch}>
      <View style={{ height: top, backgroundColor: background }} />
      <Screen hasHeader>
        {/* A tap beside the fields hides the keyboard. */}
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={Keyboard.dismiss}
          style={styles.content}
        >
          <View style={{ backgroundColor: background }}>
            <Header
              type="generic"
              showNavLeft
              navLeftIcon="arrow-narrow-left"
              navLeftCallback={onBack ?? navigation.goBack}
            />
            {heading}
          </View>
          {isLoading && <LoadingView />}
          {hasFailed && <FailedAccount {...account} />}
          {!isLoading && !hasFailed && children}
        </Pressable>
      </Screen>
      <KeyboardBar />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, cursor: 'auto' },
});
