import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { KeyboardScroll, type KeyboardScrollProps } from '@/platform/views/KeyboardScroll';
import { useScrollAnchor } from '@/platform/views/useScrollAnchor';
import { createViewport, PageContext } from './viewport';

export interface PageScrollHandle {
  scrollTo(options: { y: number; animated?: boolean }): void;
  scrollToEnd(options?: { animated?: boolean }): void;
  /** Brings a section to the top. Does nothing if it has no layout. */
  scrollToView(view: View | null): void;
  /** The distance from the top of the content to this view. Undefined if it has no layout. */
  offsetOf(view: View | null): number | undefined;
}

/** `stickyHeaderIndices` is left out because the scroll view gets children of its own. */
interface Props extends Omit<KeyboardScrollProps, 'ref' | 'horizontal' | 'stickyHeaderIndices'> {
  ref?: Ref<PageScrollHandle>;
}

/** The gap above a section that the page has scrolled to. */
const SECTION_MARGIN = 10;

/** A page's vertical scroll view. Each `PageList` inside it renders its rows as they come near. */
export function PageScroll({ ref, children, style, ...props }: Props) {
  const scrollView = useRef<ScrollView>(null);
  const [viewport] = useState(createViewport);
  const { anchor, scrollProps, adjustOffset } = useScrollAnchor(scrollView);

  const compensate = (by: number) => {
    const from = viewport.getOffset();
    viewport.setOffset(from + by);
    adjustOffset(from, by);
  };

  // Rows rendered during an animated scroll would move its target away.
  function scrollTo({ y, animated = true }: { y: number; animated?: boolean }) {
    if (animated) viewport.pauseUntilSettled();
    scrollView.current?.scrollTo({ y, animated });
  }

  function offsetOf(view: View | null) {
    const position = view ? viewport.locate(view) : undefined;
    return position && position.top + viewport.getOffset();
  }

  useImperativeHandle(ref, () => ({
    scrollTo,
    offsetOf,
    scrollToEnd({ animated = true } = {}) {
      if (animated) viewport.pauseUntilSettled();
      scrollView.current?.scrollToEnd({ animated });
    },
    scrollToView(view) {
      const top = offsetOf(view);
      if (top !== undefined) scrollTo({ y: Math.max(top - SECTION_MARGIN, 0) });
    },
  }));

  return (
    <KeyboardScroll
      {...props}
      {...scrollProps}
      ref={scrollView}
      style={[scrollProps.style, style]}
      scrollEventThrottle={1}
      onScroll={(event) => {
        viewport.setOffset(event.nativeEvent.contentOffset.y);
        viewport.notify();
        props.onScroll?.(event);
      }}
      onScrollBeginDrag={(event) => {
        viewport.resume();
        props.onScrollBeginDrag?.(event);
      }}
      onLayout={(event) => {
        viewport.setHeight(event.nativeEvent.layout.height);
        props.onLayout?.(event);
      }}
      onContentSizeChange={(width, height) => {
        viewport.notify();
        props.onContentSizeChange?.(width, height);
      }}
    >
      {anchor}
      <View ref={(view) => viewport.setOrigin(view)} style={styles.origin} />
      <PageContext value={{ viewport, compensate }}>{children}</PageContext>
    </KeyboardScroll>
  );
}

const styles = StyleSheet.create({
  origin: { position: 'absolute', top: 0 },
});
