import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FailedAccount } from '@/components/bullions/FailedAccount';
import { useTrading } from '@/components/bullions/useBullionAccount';
import { Header } from '@/components/common/headers/Header';
import { Screen } from '@/components/common/Screen';
import { LoadingView } from '@/components/common/StateViews';
import { presses } from '@/platform/lastPress';
import { Space } from '@/theme/tokens';
import { FormPartsContext } from './FormFooter';
import { BAR_HEIGHT, KeyboardBar } from './KeyboardBar';
import { BOX_HEIGHT } from './NumberField';

interface Props {
  /** Behind the status bar, the back arrow and the heading. */
  background?: string;
  heading?: ReactNode;
  /** Returns to the previous screen by default. */
  onBack?(): void;
  /** Keeps the back arrow in sight when the page scrolls, as it does when the keyboard opens. */
  isHeaderFixed?: boolean;
  children: ReactNode;
}

const HEADER_HEIGHT = 56;
/** Below this, a fixed header would leave no room for the field and the button above the keyboard. */
const MIN_HEIGHT_FOR_HEADER = 650;
/** On most phones, with the system bar below it. */
const NUMBER_PAD_HEIGHT = 300;

/** How far above the keyboard the focused field has to be, for the form's button to fit in between. */
function useFieldOffset(headerHeight: number) {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const [belowField, setBelowField] = useState(0);
  const field = useRef<View>(null);
  const footer = useRef<View>(null);

  function onLayout() {
    if (!field.current || !footer.current) return;
    const start = field.current.getBoundingClientRect().top + BOX_HEIGHT;
    setBelowField(Math.round(footer.current.getBoundingClientRect().bottom - start));
  }

  // On a small phone, the field has to stay in sight rather than the button.
  const room = height - top - headerHeight - NUMBER_PAD_HEIGHT - BAR_HEIGHT - BOX_HEIGHT;
  const fieldOffset = BAR_HEIGHT + Math.min(belowField + Space.S7, Math.max(room, 0));
  return { fieldOffset, formParts: { field, footer, onLayout } };
}

/** For touches on icons, and on what is disabled while a payment is awaited. */
function noteTouch(): boolean {
  presses.emit();
  return false;
}

/** A page about gold or silver, with its own back arrow. */
export function BullionScreen({ background, heading, onBack, isHeaderFixed, children }: Props) {
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const { isLoading, hasFailed, ...account } = useTrading();
  const { height } = useWindowDimensions();
  const isFixed = isHeaderFixed && height > MIN_HEIGHT_FOR_HEADER;
  const { fieldOffset, formParts } = useFieldOffset(isFixed ? HEADER_HEIGHT : 0);
  const header = (
    <Header
      type="generic"
      showNavLeft
      navLeftIcon="arrow-narrow-left"
      navLeftCallback={onBack ?? navigation.goBack}
    />
  );
  return (
    <View style={styles.fill} onStartShouldSetResponderCapture={noteTouch}>
      <View style={{ paddingTop: top, backgroundColor: background }}>{isFixed && header}</View>
      <Screen hasHeader bottomOffset={fieldOffset} extraKeyboardSpace={BAR_HEIGHT}>
        {/* A tap beside the fields hides the keyboard. */}
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={Keyboard.dismiss}
          style={styles.content}
        >
          <View style={{ backgroundColor: background }}>
            {!isFixed && header}
            {heading}
          </View>
          {isLoading && <LoadingView />}
          {hasFailed && <FailedAccount {...account} />}
          <FormPartsContext value={formParts}>
            {!isLoading && !hasFailed && children}
          </FormPartsContext>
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
