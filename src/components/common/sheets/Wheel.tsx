import { useEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Text, TextStyles } from '@/theme/typography';
import type { Choice } from '@/utils/choice';

interface Props<Value> {
  /** What is chosen here, for screen readers. */
  label: string;
  options: readonly Choice<Value>[];
  /** One that is not among the options leaves the wheel at its top. */
  value: Value | undefined;
  /** Told when the wheel has come to rest. */
  onChange(value: Value): void;
}

export const WHEEL_ROW = 40;
const ROWS_ABOVE = 2;

/** Browsers report no end of a movement, only each step of it. */
const REST_TIME = 120;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** A column that is turned until the wanted row lies in its middle. */
export function Wheel<Value extends string | number>({
  label,
  options,
  value,
  onChange,
}: Props<Value>) {
  const row = Math.max(
    0,
    options.findIndex((option) => option.value === value),
  );
  const wheel = useRef<View>(null);
  const list = useRef<ScrollView>(null);
  const restRow = useRef(row);
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (restRow.current === row) return;
    restRow.current = row;
    list.current?.scrollTo({ y: row * WHEEL_ROW });
  }, [row]);

  const choose = (place: number) => {
    const option = options[place];
    if (option) onChange(option.value);
  };
  const rest = (offset: number) => {
    restRow.current = Math.round(offset / WHEEL_ROW);
    choose(restRow.current);
  };
  const scroll = ({ nativeEvent }: ScrollEvent) => {
    clearTimeout(restTimer.current);
    restTimer.current = setTimeout(() => rest(nativeEvent.contentOffset.y), REST_TIME);
  };
  const release = ({ nativeEvent: { contentOffset, targetContentOffset } }: ScrollEvent) => {
    // A row that is let go in its place has no momentum whose end could be told.
    if (contentOffset.y === targetContentOffset?.y) rest(contentOffset.y);
  };

  const keys = {
    onKeyDown(event: { nativeEvent: { key: string }; preventDefault(): void }) {
      const places: Record<string, number> = {
        ArrowUp: row - 1,
        ArrowDown: row + 1,
        Home: 0,
        End: options.length - 1,
      };
      const place = places[event.nativeEvent.key];
      if (place === undefined) return;
      event.preventDefault();
      choose(place);
    },
  };

  return (
    <View
      ref={wheel}
      accessible
      role="slider"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={options.length - 1}
      aria-valuenow={row}
      aria-valuetext={options[row]?.label}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        choose(nativeEvent.actionName === 'increment' ? row + 1 : row - 1)
      }
      tabIndex={0}
      {...keys}
      style={styles.wheel}
    >
      <ScrollView
        ref={list}
        tabIndex={-1}
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        snapToInterval={WHEEL_ROW}
        decelerationRate="fast"
        onLayout={() => list.current?.scrollTo({ y: row * WHEEL_ROW, animated: false })}
        onScroll={Platform.OS === 'web' ? scroll : undefined}
        scrollEventThrottle={16}
        onScrollEndDrag={release}
        onMomentumScrollEnd={({ nativeEvent }) => rest(nativeEvent.contentOffset.y)}
        style={snapping}
        contentContainerStyle={styles.rows}
      >
        {options.map((option, place) => (
          <Pressable
            key={option.value}
            tabIndex={-1}
            onFocus={() => wheel.current?.focus()} // a clicked row would keep the keys to itself
            onPress={() => choose(place)}
            style={[styles.row, snapped]}
          >
            <Text defaultStyle={TextStyles.Paragraph.Regular.M} numberOfLines={1}>
              {option.label}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

// The browser's own `snapToInterval`.
const snapping: ViewStyle & { scrollSnapType: string } = { scrollSnapType: 'y mandatory' };
const snapped: ViewStyle & { scrollSnapAlign: string } = { scrollSnapAlign: 'center' };

const styles = StyleSheet.create({
  wheel: { flex: 1, height: (2 * ROWS_ABOVE + 1) * WHEEL_ROW, userSelect: 'none' },
  rows: { paddingVertical: ROWS_ABOVE * WHEEL_ROW },
  row: { height: WHEEL_ROW, alignItems: 'center', justifyContent: 'center' },
});
