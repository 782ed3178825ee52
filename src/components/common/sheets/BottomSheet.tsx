import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import type { Choice } from '@/utils/choice';
import { RegularButton } from '../buttons/RegularButton';
import { BasicList } from '../lists/BasicList';
import { Sheet } from './Sheet';

interface Option<Value> extends Choice<Value> {
  selected?: boolean;
}

interface Props<Value> {
  title?: string;
  options?: readonly Option<Value>[];
  /** Receives the selection in option order; empty when the selected option was tapped again. */
  onSelect?(chosen: Choice<Value>[]): void;
  /** When false, a tap selects the option and closes the sheet. */
  multiselect?: boolean;
  showBottomSheet?: boolean;
  /** Asks the parent to close the sheet. Also called each time the sheet has been hidden. */
  closeBottomSheet?(): void;
}

const SLIDE_MS = 300;

const selectedFlags = (options: readonly Option<unknown>[]) =>
  options.map(({ selected = false }) => selected);

/** A single- or multi-select list in a sheet. */
export function BottomSheet<Value>({
  title = '',
  options = [],
  onSelect,
  multiselect = false,
  showBottomSheet = false,
  closeBottomSheet,
}: Props<Value>) {
  const { theme } = useTheme();
  const [checked, setChecked] = useState(() => selectedFlags(options));

  // Parents often pass a new but equal list, which must not reset the selection.
  const optionsKey = JSON.stringify(options);
  const [previousOptionsKey, setPreviousOptionsKey] = useState(optionsKey);
  if (previousOptionsKey !== optionsKey) {
    setPreviousOptionsKey(optionsKey);
    setChecked(selectedFlags(options));
  }

  const notifyHidden = useEffectEvent(() => closeBottomSheet?.());
  useEffect(() => {
    if (showBottomSheet) return;
    const timer = setTimeout(() => notifyHidden(), SLIDE_MS);
    return () => clearTimeout(timer);
  }, [showBottomSheet]);

  const finish = (flags: readonly boolean[]) => {
    closeBottomSheet?.();
    const chosen = options.filter((_, index) => flags[index]);
    onSelect?.(chosen.map(({ label, value }) => ({ label, value })));
  };
  const select = (tapped: number) => {
    const flags = checked.map((isOn, index) =>
      index === tapped ? !isOn : multiselect ? isOn : false,
    );
    if (!multiselect) finish(flags);
    setChecked(flags);
  };

  return (
    <Sheet
      isHarmless
      isOpen={showBottomSheet}
      label={title || 'Options'}
      onPressOutside={closeBottomSheet}
      onBack={closeBottomSheet}
      duration={SLIDE_MS}
      padding={Space.S9}
      style={[styles.sheet, { backgroundColor: Color.Canvas.alternate[theme] }]}
    >
      {title !== '' && <Text defaultStyle={TextStyles.Title.S}>{title}</Text>}
      <FadingScroll color={Color.Canvas.alternate[theme]}>
        <BasicList
          items={options.map(({ label }, index) => ({
            size: 'M',
            text: label,
            highlight: checked[index],
            showItemRight: true,
            itemRightType: 'Icon',
            rightIcon: checked[index] ? 'check' : '',
            textCallback: () => select(index),
          }))}
        />
      </FadingScroll>
      <RegularButton
        size="M"
        label="Done"
        disabled={!checked.includes(true)}
        onPress={() => finish(checked)}
      />
    </Sheet>
  );
}

interface FadingScrollProps {
  color: string;
  children: ReactNode;
}

/** Its lower edge fades while there is more below it. */
function FadingScroll({ color, children }: FadingScrollProps) {
  const sizes = useRef({ content: 0, height: 0, offset: 0 });
  const [hasMore, setHasMore] = useState(false);
  const update = (changed: Partial<typeof sizes.current>) => {
    sizes.current = { ...sizes.current, ...changed };
    const { content, height, offset } = sizes.current;
    setHasMore(height > 0 && content - height - offset > 1);
  };
  return (
    <View style={styles.options}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => update({ height: nativeEvent.layout.height })}
        onContentSizeChange={(_, content) => update({ content })}
        onScroll={({ nativeEvent }) => update({ offset: nativeEvent.contentOffset.y })}
        style={styles.scroll}
      >
        {children}
      </ScrollView>
      {hasMore && <LinearGradient colors={[`${color}00`, color]} style={styles.fade} />}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    gap: Space.S9,
    maxHeight: '80%',
    boxShadow: '0 -2px 4px rgba(0, 0, 0, 0.25)',
  },
  // The negative margin keeps the rows' highlight from being clipped.
  options: { flexShrink: 1, margin: -5, marginBottom: 0 },
  scroll: { flexGrow: 0, paddingTop: 5 },
  fade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 56, pointerEvents: 'none' },
});
