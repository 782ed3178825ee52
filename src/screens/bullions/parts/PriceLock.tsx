import { useEffect, useState, useSyncExternalStore } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Svg } from '@/components/common/Svg';
import { timing } from '@/platform/views/motion';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatRupees } from '@/utils/money';
import type { LockedPrice, QuoteLock } from '../orders/quoteLock';

interface Props {
  quoteLock: QuoteLock;
  /** "one-time" for a purchase, "sell" or "redeem". */
  mode?: string;
}

const BAR_COLOR = 'rgba(241, 93, 42, 0.3)';
const BAR_STEP_MS = 500;

export const useLockedPrice = <Value,>(
  { read, onChange }: QuoteLock,
  select: (price: LockedPrice) => Value,
): Value => useSyncExternalStore(onChange, () => select(read()));

/** The price of the locked quote, and how long it stays valid. */
export function PriceLock({ quoteLock, mode = '' }: Props) {
  const isFetchingQuote = useLockedPrice(quoteLock, (locked) => locked.isFetchingQuote);
  const price = useLockedPrice(quoteLock, ({ quote }) => quote?.price_per_gram);
  const prefix = mode === 'sell' || mode === 'redeem' ? 'Sell price:' : '@';

  return (
    <View style={styles.lock}>
      <LockBar quoteLock={quoteLock} />
      <Text defaultStyle={TextStyles.Compact.Medium.S} style={styles.price}>
        {isFetchingQuote
          ? 'Fetching new price...'
          : `${prefix} ${formatRupees(price ?? 0)} per gram`}
      </Text>
      {!isFetchingQuote && (
        <View style={styles.pill}>
          <Svg icon="lock-03" size={12} />
          <Text defaultStyle={TextStyles.Compact.Regular.XS}>
            {mode === 'one-time' && 'Price locked for '}
            <Countdown quoteLock={quoteLock} />
          </Text>
        </View>
      )}
    </View>
  );
}

// The ticking parts are components of their own, so that a tick redraws nothing else.

const twoDigits = (number: number) => String(number).padStart(2, '0');

function Countdown({ quoteLock }: Pick<Props, 'quoteLock'>) {
  const seconds = useLockedPrice(quoteLock, ({ timeLeft }) => timeLeft);
  return (
    <Text defaultStyle={TextStyles.Compact.Medium.XS} color="validation.warning">
      {`${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`}
    </Text>
  );
}

function LockBar({ quoteLock }: Pick<Props, 'quoteLock'>) {
  const [width, setWidth] = useState(0);
  const [fill] = useState(() => new Animated.Value(0));
  const share = useLockedPrice(quoteLock, ({ quote, timeLeft }) => {
    const validityMs = quote?.buffer_quote_validity_time ?? 0;
    return validityMs > 0 ? Math.min(1, (timeLeft * 1000) / validityMs) : 0;
  });

  useEffect(() => {
    const step = timing(fill, { toValue: share, duration: BAR_STEP_MS });
    step.start();
    return step.stop;
  }, [fill, share]);

  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[StyleSheet.absoluteFill, styles.track]}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          styles.bar,
          { transform: [{ translateX: Animated.multiply(Animated.subtract(fill, 1), width) }] },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  lock: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Space.S5,
    paddingVertical: Space.S5,
    paddingHorizontal: Space.S7,
  },
  price: { flexShrink: 1 },
  pill: { flexDirection: 'row', alignItems: 'center', gap: Space.S3 },
  track: { overflow: 'hidden' },
  bar: { backgroundColor: BAR_COLOR },
});
