import { type PropsWithChildren, useState } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  type RefreshControlProps,
  StyleSheet,
  View,
} from 'react-native';
import { TextComponent } from '@/theme/TextComponent';
import { DragContext } from './draggable';

/** The drag distance after which releasing refreshes. */
const PULL_THRESHOLD = 120;
const INDICATOR_HEIGHT = 52;

const touchY = ({ nativeEvent }: GestureResponderEvent) =>
  nativeEvent.changedTouches[0]?.pageY ?? 0;

/** react-native-web's RefreshControl is a no-op. This one receives the scroll view as its child. */
export function RefreshControl({
  refreshing,
  onRefresh,
  title,
  style,
  children,
}: PropsWithChildren<RefreshControlProps>) {
  /** Set during a drag that started with the scroll view at the top. */
  const [pull, setPull] = useState<{ from: number; distance: number }>();
  const cancelPull = () => setPull(undefined);

  const handleTouchStart = (event: GestureResponderEvent) => {
    const wrapper: unknown = event.currentTarget;
    const scrollView = wrapper instanceof HTMLElement ? wrapper.lastElementChild : null;
    if (scrollView?.scrollTop === 0 && !refreshing) setPull({ from: touchY(event), distance: 0 });
  };
  const handleTouchMove = (event: GestureResponderEvent) => {
    const y = touchY(event);
    setPull((previous) => previous && { ...previous, distance: Math.max(y - previous.from, 0) });
  };
  const handleTouchEnd = (event: GestureResponderEvent) => {
    if (pull && touchY(event) - pull.from >= PULL_THRESHOLD) onRefresh?.();
    cancelPull();
  };

  const progress = refreshing ? 1 : Math.min((pull?.distance ?? 0) / PULL_THRESHOLD, 1);
  return (
    <View
      style={style}
      onTouchStart={handleTouchStart}
      onTouchMove={handleTouchMove}
      onTouchEnd={handleTouchEnd}
      onTouchCancel={cancelPull}
    >
      {progress > 0 && (
        <View
          role="status"
          style={[styles.indicator, { height: INDICATOR_HEIGHT * progress, opacity: progress }]}
        >
          <ActivityIndicator color="#F15D2A" animating={refreshing} hidesWhenStopped={false} />
          {refreshing && <TextComponent style={styles.title}>{title}</TextComponent>}
        </View>
      )}
      {/* A finger that follows a chart may sink as far as one that pulls the page. */}
      <DragContext value={cancelPull}>{children}</DragContext>
    </View>
  );
}

const styles = StyleSheet.create({
  indicator: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    overflow: 'hidden',
  },
  title: { fontSize: 13, color: '#5F636B' },
});
