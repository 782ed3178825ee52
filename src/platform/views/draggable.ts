import { createContext, use, useLayoutEffect, useState } from 'react';
import type { ViewProps, ViewStyle } from 'react-native';

/** For views that are dragged horizontally: stops the browser from scrolling or selecting text. */
export const draggable: ViewStyle & { touchAction: string; userSelect: string } = {
  touchAction: 'pan-y',
  userSelect: 'none',
};

/** Tells the enclosing page whether something on it is being dragged. */
export const DragContext = createContext((_isDragging: boolean) => {});

/** Props for the view that claims the drag. They keep the page from scrolling until it has ended. */
export function useDrag() {
  const setIsDragging = use(DragContext);
  const [isDragged, setIsDragged] = useState(false);
  // An effect, so that the page scrolls again however the drag ends. The view may be removed, too.
  useLayoutEffect(() => {
    if (!isDragged) return;
    setIsDragging(true);
    return () => setIsDragging(false);
  }, [isDragged, setIsDragging]);

  return {
    onResponderGrant() {
      setIsDragged(true);
      return true; // enough for Android, but iOS ignores it
    },
    onResponderTerminationRequest: () => false,
    onResponderEnd: () => setIsDragged(false),
  } satisfies ViewProps;
}
