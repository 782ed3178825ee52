/*
 * Puts two long lists under one scrolling page, to try out row virtualisation with rows of unequal
 * height. Both sections draw from the same array of numbers, which one button narrows to the even
 * ones, while the other button scrolls the page to the second section. The scroll target is
 * measured, not computed: the first section reports its height on layout, and the press handler
 * reads the latest one.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { PageList } from '@/components/common/lists/PageList';
import { PageScroll, type PageScrollHandle } from '@/components/common/lists/PageScroll';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

const NUMBERS = Array.from({ length: 200 }, (_, index) => index + 1);

/**
 * The page has a fixed height of 400 and sits inside another scrolling screen, hence
 * nestedScrollEnabled, which Android needs for the inner scroll to take the gesture.
 */
export function LongPage() {
  const page = useRef<PageScrollHandle>(null);
  // Height of the first section, which is also where the second begins, as nothing stands above
  // the first. It is a ref because only the press handler reads it, so a new layout needs no
  // render. Until the first layout it is 0, the top of the page.
  const ordersTop = useRef(0);
  const [isFiltered, setIsFiltered] = useState(false);
  // Filtering starts from the full array each time, so switching back restores all 200 rows; the
  // even ones number 100.
  const numbers = isFiltered ? NUMBERS.filter((number) => number % 2 === 0) : NUMBERS;

  return (
    <>
      <View style={styles.buttons}>
        <RegularButton
          size="S"
          style="secondary"
          label={isFiltered ? 'Show all' : 'Even only'}
          onPress={() => setIsFiltered(!isFiltered)}
        />
        <RegularButton
          size="S"
          style="secondary"
          label="Go to orders"
          onPress={() => page.current?.scrollTo({ y: ordersTop.current })}
        />
      </View>
      <PageScroll ref={page} testID="long-page" nestedScrollEnabled style={styles.page}>
        <View onLayout={({ nativeEvent }) => (ordersTop.current = nativeEvent.layout.height)}>
          <Section title="Holdings" label="Holding" numbers={numbers} />
        </View>
        <Section title="Orders" label="Order" numbers={numbers} />
      </PageScroll>
    </>
  );
}

/**
 * Row height follows from the number and not from its position, so a row keeps its height when the
 * filter changes: 6 gives 48, 4 gives 48 + 24 = 72, 2 gives 48 + 48 = 96. The estimate of 64
 * therefore matches no row exactly. The numbers are unique within a list, which lets String serve
 * as the key extractor.
 */
function Section({ title, label, numbers }: { title: string; label: string; numbers: number[] }) {
  const { theme } = useTheme();
  const backgroundColor = Color.Fill.secondary[theme];
  return (
    <View style={styles.section}>
      <Text defaultStyle={TextStyles.Compact.Semibold.M}>{title}</Text>
      <PageList
        data={numbers}
        keyExtractor={String}
        renderItem={(number) => (
          <View style={[styles.row, { backgroundColor, height: 48 + (number % 3) * 24 }]}>
            <Text>{`${label} ${number}`}</Text>
          </View>
        )}
        estimatedRowHeight={64}
        style={styles.rows}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: Space.S5 },
  page: { height: 400 },
  section: { gap: Space.S5, paddingBottom: Space.S7 },
  rows: { gap: Space.S5 },
  row: { justifyContent: 'center', paddingHorizontal: Space.S7, borderRadius: Radius.M },
});
