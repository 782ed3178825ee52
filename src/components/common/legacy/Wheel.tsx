/*
 * Builds a picker column from a snapping scroll view, in which the centred row counts as chosen.
 * Scrolling ends in `settle`, which turns the offset into a row and reports it; presses, keys and
 * screen reader actions go through `select`. The chosen value is the parent's, so a press moves
 * the wheel only after `onChange` has led to a new `value`, whereupon the effect scrolls to it.
 * `settledRow` links the two directions by recording where the list already stands.
 */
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
  /** The wheel's accessible name. */
  label: string;
  /**
   * Values serve as React keys and must be unique.
   */
  options: readonly Choice<Value>[];
  /** A value that isn't among the options shows the first row. */
  value: Value | undefined;
  /** Called when the wheel has stopped on a row. */
  onChange(value: Value): void;
}

export const WHEEL_ROW_HEIGHT = 40;
const ROWS_ABOVE = 2;

/** Browsers send no momentum-end event, so this long without a scroll event counts as the end. */
const SCROLL_IDLE_MS = 120;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** A scrolling picker column; the row in the middle is the selected one. */
export function Wheel<Value extends string | number>({
  label,
  options,
  value,
  onChange,
}: Props<Value>) {
  // `findIndex` gives -1 for an unknown value, which becomes row 0.
  const row = Math.max(
    0,
    options.findIndex((option) => option.value === value),
  );
  const wheel = useRef<View>(null);
  const list = useRef<ScrollView>(null);
  const settledRow = useRef(row);
  const idleTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    // After a scroll by hand the list is already in place, so it isn't scrolled again.
    if (settledRow.current === row) return;
    settledRow.current = row;
    list.current?.scrollTo({ y: row * WHEEL_ROW_HEIGHT });
  }, [row]);

  const select = (index: number) => {
    // An index outside the list finds nothing and is ignored, which gives keys and actions their
    // bounds.
    const option = options[index];
    if (option) onChange(option.value);
  };
  const settle = (offset: number) => {
    // Recorded before `onChange`, so the effect finds the new row already settled. An offset of 61
    // gives 61 / 40 = 1.525, hence row 2.
    settledRow.current = Math.round(offset / WHEEL_ROW_HEIGHT);
    select(settledRow.current);
  };
  const scroll = ({ nativeEvent }: ScrollEvent) => {
    // Each scroll event restarts the wait, so only the last offset is settled.
    clearTimeout(idleTimer.current);
    idleTimer.current = setTimeout(() => settle(nativeEvent.contentOffset.y), SCROLL_IDLE_MS);
  };
  const release = ({ nativeEvent: { contentOffset, targetContentOffset } }: ScrollEvent) => {
    // Releasing exactly on a row causes no momentum, so no momentum-end event follows.
    if (contentOffset.y === targetContentOffset?.y) settle(contentOffset.y);
  };

  const keyboardProps = {
    onKeyDown(event: { nativeEvent: { key: string }; preventDefault(): void }) {
      const indexByKey: Record<string, number> = {
        ArrowUp: row - 1,
        ArrowDown: row + 1,
        Home: 0,
        End: options.length - 1,
      };
      const index = indexByKey[event.nativeEvent.key];
      // Other keys, such as Tab, keep their default action.
      if (index === undefined) return;
      // Otherwise a browser could also scroll the page for these keys.
      event.preventDefault();
      select(index);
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
        select(nativeEvent.actionName === 'increment' ? row + 1 : row - 1)
      }
      tabIndex={0}
      {...keyboardProps}
      style={styles.wheel}
    >
      <ScrollView
        ref={list}
        tabIndex={-1}
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        snapToInterval={WHEEL_ROW_HEIGHT}
        decelerationRate="fast"
        onLayout={() => list.current?.scrollTo({ y: row * WHEEL_ROW_HEIGHT, animated: false })}
        onScroll={Platform.OS === 'web' ? scroll : undefined}
        scrollEventThrottle={16}
        onScrollEndDrag={release}
        onMomentumScrollEnd={({ nativeEvent }) => settle(nativeEvent.contentOffset.y)}
        style={snapContainer}
        contentContainerStyle={styles.rows}
      >
        {options.map((option, index) => (
          <Pressable
            key={option.value}
            tabIndex={-1}
            onFocus={() => wheel.current?.focus()} // or a clicked row keeps keyboard focus
            onPress={() => select(index)}
            style={[styles.row, snapItem]}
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

// The CSS equivalent of `snapToInterval`.
const snapContainer: ViewStyle & { scrollSnapType: string } = { scrollSnapType: 'y mandatory' };
const snapItem: ViewStyle & { scrollSnapAlign: string } = { scrollSnapAlign: 'center' };

/**
 * The wheel is 5 * 40 = 200 points high and the rows have 80 above and below, so offset 0 centres
 * the first row and `row * 40` any other. Three rows make 280 points of content and a largest
 * offset of 80, which centres the third.
 */
const styles = StyleSheet.create({
  wheel: { flex: 1, height: (2 * ROWS_ABOVE + 1) * WHEEL_ROW_HEIGHT, userSelect: 'none' },
  rows: { paddingVertical: ROWS_ABOVE * WHEEL_ROW_HEIGHT },
  row: { height: WHEEL_ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
