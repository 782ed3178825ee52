import { useRef } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';

/** Beyond a scroll view's own threshold, so that content that can scroll does. */
const START_DISTANCE = 16;
const SWIPE_DISTANCE = 80;

interface Handlers {
  onDrag(distance: number): void;
  /** The drag ended short of a swipe, or was interrupted. */
  onCancel(): void;
  onSwipe(): void;
}

/** Returns the props that let a view be dragged down. */
export function useSwipeDown({ onDrag, onCancel, onSwipe }: Handlers): ViewProps {
  const startY = useRef(0);
  const distance = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageY - startY.current;

  return {
    onStartShouldSetResponderCapture({ nativeEvent }) {
      startY.current = nativeEvent.pageY;
      return false;
    },
    // A modal takes every touch that its content leaves, and doesn't give it back.
    onStartShouldSetResponder: () => true,
    onMoveShouldSetResponder: (event) => distance(event) > START_DISTANCE,
    onResponderTerminationRequest: () => false,
    onResponderMove: (event) => onDrag(Math.max(0, distance(event))),
    onResponderRelease: (event) => (distance(event) > SWIPE_DISTANCE ? onSwipe() : onCancel()),
    onResponderTerminate: onCancel,
  };
}
