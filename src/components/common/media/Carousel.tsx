import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { draggable } from '@/platform/views/draggable';
import { timing } from '@/platform/views/motion';
import { CarouselDots, type DotLook } from './CarouselDots';
import { pagesInReach, pagesTurned, slideOf } from './carouselPages';
import { useAutoplayPause } from './useAutoplayPause';

export interface CarouselHandle {
  showSlide(index: number): void;
}

interface Props<Item> {
  items: readonly Item[];
  renderItem(item: Item, index: number): ReactNode;
  height: number;
  /** After the last slide comes the first. */
  loops?: boolean;
  /** Slides can be dragged by finger or mouse. */
  swipes?: boolean;
  /** How long a slide stays, in milliseconds. Without it slides don't turn by themselves. */
  period?: number;
  dots?: DotLook;
  'aria-label'?: string;
  ref?: Ref<CarouselHandle>;
}

const TURN = 300;
/** How far a finger moves before it is known where it goes. */
const SLOP = 6;

/** Slides as wide as their place, of which one shows at a time. */
export function Carousel<Item>({
  items,
  renderItem,
  height,
  loops = false,
  swipes = true,
  period = 0,
  dots,
  'aria-label': label,
  ref,
}: Props<Item>) {
  const [{ page, from }, setMovement] = useState({ page: 0, from: 0 });
  const [position] = useState(() => new Animated.Value(0));
  const [width, setWidth] = useState(0);
  const [isDragged, setDragged] = useState(false);
  const { isPaused, handlers } = useAutoplayPause();
  const start = useRef({ x: 0, y: 0, time: 0 });

  const count = items.length;
  const pages = pagesInReach({ page, from }, count, loops);
  const turnTo = (next: number) => setMovement({ page: next, from: page });
  const showSlide = (index: number) => {
    if (index in items) turnTo(page + index - slideOf(page, count));
  };
  useImperativeHandle(ref, () => ({ showSlide }));

  useEffect(() => {
    if (page === from) return;
    const turn = timing(position, { toValue: page, duration: TURN });
    turn.start(({ finished }) => finished && setMovement({ page, from: page }));
    return turn.stop;
  }, [position, page, from]);

  const canTurn = pages.includes(page + 1);
  useEffect(() => {
    if (!period || !canTurn || isPaused || isDragged) return;
    const timer = setTimeout(() => setMovement({ page: page + 1, from: page }), period);
    return () => clearTimeout(timer);
  }, [period, canTurn, isPaused, isDragged, page]);

  const distance = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageX - start.current.x;
  const settle = (next: number) => {
    setDragged(false);
    if (next !== page && pages.includes(next)) turnTo(next);
    else timing(position, { toValue: page, duration: TURN }).start();
  };
  const drag = {
    onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
      start.current = { x: nativeEvent.pageX, y: nativeEvent.pageY, time: nativeEvent.timestamp };
      return false;
    },
    onMoveShouldSetResponder(event: GestureResponderEvent) {
      const across = Math.abs(distance(event));
      const down = Math.abs(event.nativeEvent.pageY - start.current.y);
      return page === from && across > SLOP && across > down;
    },
    onResponderGrant() {
      setDragged(true);
      return true; // keeps the page around from scrolling
    },
    onResponderTerminationRequest: () => false,
    onResponderMove(event: GestureResponderEvent) {
      const place = page - distance(event) / width;
      position.setValue(Math.min(Math.max(place, pages[0] ?? page), pages.at(-1) ?? page));
    },
    onResponderRelease(event: GestureResponderEvent) {
      const duration = event.nativeEvent.timestamp - start.current.time;
      settle(page + pagesTurned({ distance: distance(event), duration, width }));
    },
    onResponderTerminate: () => settle(page),
  };

  return (
    <View role="group" aria-label={label} aria-roledescription="carousel" {...handlers}>
      <View
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={[styles.window, { height }, swipes && draggable]}
        {...(swipes && count > 1 && drag)}
      >
        <Animated.View
          // Else the slide under the finger would take the end of a drag for a press.
          pointerEvents={isDragged ? 'none' : 'auto'}
          style={[
            styles.fill,
            { transform: [{ translateX: Animated.multiply(position, -width) }] },
          ]}
        >
          {pages.map((each) => {
            const index = slideOf(each, count);
            const item = items[index];
            if (item === undefined || (width === 0 && each !== page)) return null;
            return (
              <View
                key={each}
                {...(each !== page && OUT_OF_SIGHT)}
                style={[styles.slide, { left: each * width, width: width || '100%' }]}
              >
                {renderItem(item, index)}
              </View>
            );
          })}
        </Animated.View>
      </View>
      {dots && count > 1 && (
        <CarouselDots
          count={count}
          current={slideOf(page, count)}
          look={dots}
          showSlide={showSlide}
        />
      )}
    </View>
  );
}

/** "inert" keeps a browser's keyboard out, which would scroll the slide into sight. */
const OUT_OF_SIGHT = { 'aria-hidden': true, inert: true };

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  fill: { flex: 1 },
  slide: { position: 'absolute', top: 0, bottom: 0 },
});
