/*
 * Moves a horizontal strip of slides by autoplay, dots, drags or a parent's ref. Its state holds a
 * page number, not an item index: when looping, pages run on past the last item, and `slideIndex`
 * maps them back to items. A move sets `page` to the target and `from` to the page being left; an
 * effect then animates `position` to `page` and makes the two equal once it finishes. A drag
 * writes to `position` directly and leaves `page` alone until the release.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { draggable, useDrag } from '@/platform/views/draggable';
import { timing } from '@/platform/views/motion';
import { CarouselDots, type DotStyle } from './CarouselDots';
import { pagesToRender, slideIndex, swipePageDelta } from './carouselPages';
import { useAutoplayPause } from './useAutoplayPause';

export interface CarouselHandle {
  /**
   * Takes the index of an item, not a page number. An index without an item is ignored.
   */
  showSlide(index: number): void;
}

interface Props<Item> {
  items: readonly Item[];
  renderItem(item: Item, index: number): ReactNode;
  height: number;
  /** Wraps from the last slide to the first. */
  loops?: boolean;
  /** Slides can be dragged by finger or mouse. */
  swipes?: boolean;
  /** The autoplay interval, in milliseconds. Omit it to disable autoplay. */
  period?: number;
  dots?: DotStyle;
  'aria-label'?: string;
  ref?: Ref<CarouselHandle>;
}

const TRANSITION_MS = 300;
/** How far a touch must move before it counts as a drag. */
const DRAG_THRESHOLD = 6;

/** Shows one full-width slide at a time. */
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
  // Equal at rest; they differ while a transition runs.
  const [{ page, from }, setMovement] = useState({ page: 0, from: 0 });
  // Counted in pages, not pixels: 0.5 is halfway between the first two, whatever the width.
  const [position] = useState(() => new Animated.Value(0));
  const [width, setWidth] = useState(0);
  const [isDragged, setDragged] = useState(false);
  const drag = useDrag();
  const { isPaused, handlers } = useAutoplayPause();
  const start = useRef({ x: 0, y: 0, time: 0 });

  const count = items.length;
  const pages = pagesToRender({ page, from }, count, loops);
  const goToPage = (next: number) => setMovement({ page: next, from: page });
  // Moves relative to the current page, which keeps a looping carousel from rewinding. With two
  // items on page 2, which shows item 0, index 1 leads to page 2 + 1 - 0 = 3.
  const showSlide = (index: number) => {
    if (index in items) goToPage(page + index - slideIndex(page, count));
  };
  // Renewed at every render, without a dependency list, because `showSlide` closes over the
  // current page.
  useImperativeHandle(ref, () => ({ showSlide }));

  useEffect(() => {
    if (page === from) return;
    const animation = timing(position, { toValue: page, duration: TRANSITION_MS });
    // An animation stopped by a newer move reports `finished` as false and so can't mark that move
    // as done.
    animation.start(({ finished }) => finished && setMovement({ page, from: page }));
    return animation.stop;
  }, [position, page, from]);

  const hasNextPage = pages.includes(page + 1);
  // A fresh timeout for each page, so a pause or a drag restarts the full period instead of
  // resuming it.
  useEffect(() => {
    if (!period || !hasNextPage || isPaused || isDragged) return;
    const timer = setTimeout(() => setMovement({ page: page + 1, from: page }), period);
    return () => clearTimeout(timer);
  }, [period, hasNextPage, isPaused, isDragged, page]);

  const distance = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageX - start.current.x;
  const settle = (next: number) => {
    setDragged(false);
    // A target outside the rendered pages, such as one before the first slide, slides back. `page`
    // doesn't change then, so the effect above wouldn't run and the animation starts here.
    if (next !== page && pages.includes(next)) goToPage(next);
    else timing(position, { toValue: page, duration: TRANSITION_MS }).start();
  };
  const canSwipe = swipes && count > 1;
  // They stay without a second slide, too: a drag that has begun must end, or the page wouldn't scroll again.
  const dragHandlers = {
    ...drag,
    // Capturing sees the touch before the slide's content does. Returning false leaves presses to
    // that content.
    onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
      start.current = { x: nativeEvent.pageX, y: nativeEvent.pageY, time: nativeEvent.timestamp };
      return false;
    },
    onMoveShouldSetResponder(event: GestureResponderEvent) {
      const dx = Math.abs(distance(event));
      const dy = Math.abs(event.nativeEvent.pageY - start.current.y);
      // Moving 10 across and 4 down starts a drag; 10 across and 12 down doesn't. A running
      // transition has to finish first.
      return canSwipe && page === from && dx > DRAG_THRESHOLD && dx > dy;
    },
    onResponderGrant() {
      setDragged(true);
      return drag.onResponderGrant();
    },
    onResponderMove(event: GestureResponderEvent) {
      // Dragging left raises the position: from page 0, -150 on a width of 300 gives 0.5.
      const dragPosition = page - distance(event) / width;
      position.setValue(Math.min(Math.max(dragPosition, pages[0] ?? page), pages.at(-1) ?? page));
    },
    onResponderRelease(event: GestureResponderEvent) {
      const duration = event.nativeEvent.timestamp - start.current.time;
      settle(page + swipePageDelta({ distance: distance(event), duration, width }));
    },
    onResponderTerminate: () => settle(page),
  };

  return (
    <View role="group" aria-label={label} aria-roledescription="carousel" {...handlers}>
      <View
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={[styles.viewport, { height }, swipes && draggable]}
        {...dragHandlers}
      >
        <Animated.View
          // Otherwise the slide would treat the end of a drag as a press.
          pointerEvents={isDragged ? 'none' : undefined}
          style={[
            styles.fill,
            { transform: [{ translateX: Animated.multiply(position, -width) }] },
          ]}
        >
          {pages.map((pageNumber) => {
            const index = slideIndex(pageNumber, count);
            const item = items[index];
            // While the width is 0, every page would have its left edge at 0 and cover the current
            // one.
            if (item === undefined || (width === 0 && pageNumber !== page)) return null;
            return (
              <View
                key={pageNumber}
                {...(pageNumber !== page && OFFSCREEN_PROPS)}
                style={[styles.slide, { left: pageNumber * width, width: width || '100%' }]}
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
          current={slideIndex(page, count)}
          dotStyle={dots}
          showSlide={showSlide}
        />
      )}
    </View>
  );
}

/** `inert` blocks keyboard focus on the web, which would scroll the slide into view. */
const OFFSCREEN_PROPS = { 'aria-hidden': true, inert: true };

/**
 * Slides are positioned absolutely and add no height, hence the required `height` prop.
 */
const styles = StyleSheet.create({
  viewport: { overflow: 'hidden' },
  fill: { flex: 1 },
  slide: { position: 'absolute', top: 0, bottom: 0 },
});
