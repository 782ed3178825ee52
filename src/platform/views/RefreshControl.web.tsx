import { type PropsWithChildren, useState } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  type RefreshControlProps,
  StyleSheet,
  View,
} from 'react-native';
import { TextComponent } from '@/theme/TextComponent';

/** How far the finger moves until letting go refreshes. */
const PULL = 120;
/** How far the page gives way to the indicator. */
const ROOM = 52;

const heightOf = ({ nativeEvent }: GestureResponderEvent) =>
  nativeEvent.changedTouches[0]?.pageY ?? 0;

/** react-native-web's own does nothing. This one wraps the scroll view that it is given to. */
export function RefreshControl({
  refreshing,
  onRefresh,
  title,
  style,
  children,
}: PropsWithChildren<RefreshControlProps>) {
  /** While a page that stood at its top is dragged down. */
  const [pull, setPull] = useState<{ from: number; distance: number }>();

  const begin = (event: GestureResponderEvent) => {
    const frame: unknown = event.currentTarget;
    const page = frame instanceof HTMLElement ? frame.lastElementChild : null;
    if (page?.scrollTop === 0 && !refreshing) setPull({ from: heightOf(event), distance: 0 });
  };
  const follow = (event: GestureResponderEvent) => {
    const height = heightOf(event);
    setPull((last) => last && { ...last, distance: Math.max(height - last.from, 0) });
  };
  const end = (event: GestureResponderEvent) => {
    if (pull && heightOf(event) - pull.from >= PULL) onRefresh?.();
    setPull(undefined);
  };

  const progress = refreshing ? 1 : Math.min((pull?.distance ?? 0) / PULL, 1);
  return (
    <View
      style={style}
      onTouchStart={begin}
      onTouchMove={follow}
      onTouchEnd={end}
      onTouchCancel={() => setPull(undefined)}
    >
      {progress > 0 && (
        <View role="status" style={[styles.note, { height: ROOM * progress, opacity: progress }]}>
          <ActivityIndicator color="#F15D2A" animating={refreshing} hidesWhenStopped={false} />
          {refreshing && <TextComponent style={styles.title}>{title}</TextComponent>}
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    overflow: 'hidden',
  },
  title: { fontSize: 13, color: '#5F636B' },
});
