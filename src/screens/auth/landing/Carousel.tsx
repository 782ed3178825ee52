import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useAutoplayPause } from '@/components/common/media/useAutoplayPause';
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

const SLIDE_DURATION_MS = 1700;
/** Android doesn't report the end of a drag that the system takes over, for a gesture of its own or a call. */
const MAX_DRAG_MS = 10_000;
/** Browsers fire no scroll-end event, so a swipe counts as finished after this idle time. */
const SCROLL_IDLE_MS = 120;

/** Swipeable slides that advance by themselves, but not under a finger. */
export function Carousel({ slides, ref }: Props) {
  const [current, setCurrent] = useState(0);
  const scroll = useRef<ScrollView>(null);
  const idleTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { isPaused, handlers } = useAutoplayPause();
  const [isDragged, setDragged] = useState(false); // phones cancel the touch then
  const { width } = useWindowDimensions();
  const count = slides.length;

  useImperativeHandle(ref, () => ({
    showFirst: () => scroll.current?.scrollTo({ x: 0, animated: true }),
  }));
  useEffect(() => () => clearTimeout(idleTimer.current), []);

  useEffect(() => {
    if (isPaused || count === 0) return;
    const advance = () => {
      setDragged(false);
      const next = (current + 1) % count;
      scroll.current?.scrollTo({ x: next * width, animated: true });
      setCurrent(next);
    };
    const timer = setTimeout(advance, isDragged ? MAX_DRAG_MS : SLIDE_DURATION_MS);
    return () => clearTimeout(timer);
  }, [isPaused, isDragged, count, current, width]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const index = Math.round(nativeEvent.contentOffset.x / width);
    clearTimeout(idleTimer.current);
    idleTimer.current = setTimeout(() => setCurrent(index), SCROLL_IDLE_MS);
  };

  return (
    <>
      <View {...handlers} style={styles.carousel}>
        <ScrollView
          ref={scroll}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={onScroll}
          onScrollBeginDrag={() => setDragged(true)}
          onScrollEndDrag={() => setDragged(false)}
          contentContainerStyle={styles.slides}
        >
          {slides.map((slide, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: slides have no id and are never reordered
            <Slide key={index} {...slide} />
          ))}
        </ScrollView>
      </View>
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
