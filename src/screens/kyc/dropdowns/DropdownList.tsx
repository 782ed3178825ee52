import { useEffect, useEffectEvent, useRef } from 'react';
import { Platform, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { optionAfterKey } from '@/components/common/dropDown/optionAfterKey';
import { type KeyPress, useArrowFocus } from '@/hooks/useArrowFocus';
import { GlobalColors, Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import type { Choice } from '@/utils/choice';
import type { Placement } from './placeList';

export const LIST_BORDER = 1;

const SETTLE_MS = 100;

export interface ListProps<Value> {
  /** The list's accessible name. */
  label: string;
  data: readonly Choice<Value>[];
  value: Value | undefined;
  onSelect(item: Choice<Value>): void;
  rowHeight: number;
  /** The chosen row is at the top from the start, or scrolls to the middle once the list shows. */
  chosenRowAt: 'top' | 'middle';
}

export function DropdownList<Value extends string | number>({
  label,
  data,
  value,
  onSelect,
  rowHeight,
  chosenRowAt,
  placement: { frame, opensUp },
}: ListProps<Value> & { placement: Placement }) {
  const scroll = useRef<ScrollView>(null);
  const start = Math.max(
    0,
    data.findIndex((item) => item.value === value),
  );
  const { cursor = start, moveTo, focusProps } = useArrowFocus<number>();

  const jumpToChosen = () => scroll.current?.scrollTo({ y: start * rowHeight, animated: false });
  const settle = useEffectEvent(() => {
    moveTo(cursor); // any earlier, and the browser's modal would take the focus back
    if (chosenRowAt !== 'middle') return;
    const y = Math.max(0, (start + 0.5) * rowHeight - frame.height / 2);
    // In a browser, moving the focus would interrupt the animation.
    scroll.current?.scrollTo({ y, animated: Platform.OS !== 'web' });
  });
  useEffect(() => {
    const timer = setTimeout(() => settle(), SETTLE_MS);
    return () => clearTimeout(timer);
  }, []);

  const keyboardProps = {
    onKeyDown(event: KeyPress) {
      const labels = data.map((item) => item.label);
      const next = optionAfterKey(event.nativeEvent.key, cursor, labels);
      if (next === undefined) return;
      event.preventDefault();
      moveTo(next);
    },
  };

  return (
    <View style={[styles.list, opensUp ? styles.above : styles.below, frame]}>
      <ScrollView
        ref={scroll}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={chosenRowAt === 'top' ? jumpToChosen : undefined}
      >
        <View role="radiogroup" aria-label={label} {...keyboardProps}>
          {data.map((item, index) => (
            <Pressable
              key={item.value}
              role="radio"
              aria-checked={item.value === value}
              onPress={() => onSelect(item)}
              style={({ pressed }) => [
                styles.row,
                { height: rowHeight },
                (pressed || item.value === value) && styles.chosen,
              ]}
              {...focusProps(index, index === cursor)}
            >
              <Text defaultStyle={styles.text}>{item.label}</Text>
            </Pressable>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  list: {
    position: 'absolute',
    overflow: 'hidden',
    borderWidth: LIST_BORDER,
    borderColor: '#D9D9D9',
    backgroundColor: GlobalColors.white,
  },
  above: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  below: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  row: { justifyContent: 'center', paddingHorizontal: Space.S8, outlineOffset: -2 },
  chosen: { backgroundColor: GlobalColors['brand-orange'][50] },
  // Two lines fit in a row.
  text: { fontSize: 12, lineHeight: 15, color: '#676666' },
});
