import { useIsFocused } from '@react-navigation/native';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { windowWidth } from '@/constants/metrics';
import type { SlideContent } from '@/store/appData';
import { BRAND_ORANGE } from './colours';
import { Slide } from './Slide';

export interface CarouselHandle {
  showFirst(): void;
}

interface Props {
  slides: SlideContent[];
  ref?: Ref<CarouselHandle>;
}

const TIME_PER_SLIDE = 1700;
/** Browsers don't tell when a swipe has come to rest: it has when no scrolling follows for this long. */
const REST = 120;

const slideTo = (view: ScrollView | null, index: number) =>
  view?.scrollTo({ x: index * windowWidth, animated: true });

/** Slides that one can swipe, and that move on by themselves while the screen is open. */
export function Carousel({ slides, ref }: Props) {
  const [current, setCurrent] = useState(0);
  const scroll = useRef<ScrollView>(null);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isOpen = useIsFocused();
  const count = slides.length;

  useImperativeHandle(ref, () => ({ showFirst: () => slideTo(scroll.current, 0) }));
  useEffect(() => () => clearTimeout(resting.current), []);

  useEffect(() => {
    if (!isOpen || count === 0) return;
    const moveOn = setTimeout(() => {
      const next = (current + 1) % count;
      slideTo(scroll.current, next);
      setCurrent(next);
    }, TIME_PER_SLIDE);
    return () => clearTimeout(moveOn);
  }, [isOpen, count, current]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const index = Math.round(nativeEvent.contentOffset.x / windowWidth);
    clearTimeout(resting.current);
    resting.current = setTimeout(() => setCurrent(index), REST);
  };

  return (
    <>
      <ScrollView
        ref={scroll}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        style={styles.carousel}
        contentContainerStyle={styles.slides}
      >
        {slides.map((slide, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place
          <Slide key={index} {...slide} />
        ))}
      </ScrollView>
      {count > 0 && (
        <View style={styles.dots}>
          {slides.map((_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: as above
            <View key={index} style={[styles.dot, index === current && styles.currentDot]} />
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  carousel: { flex: 1 },
  slides: { height: '100%' },
  dots: { flexDirection: 'row', justifyContent: 'center', marginVertical: 20 },
  dot: {
    width: 8,
    height: 8,
    marginHorizontal: 4,
    borderRadius: 4,
    backgroundColor: 'rgba(14, 15, 23, 0.08)',
  },
  currentDot: { backgroundColor: BRAND_ORANGE },
});
