import { Pressable, StyleSheet, View } from 'react-native';

export interface DotStyle {
  color: string;
  currentColor: string;
  size: number;
  currentWidth?: number;
  /** Offset from the bottom edge of the slides. Omit it to put the dots below them. */
  bottom?: number;
}

interface Props {
  count: number;
  current: number;
  dotStyle: DotStyle;
  showSlide(index: number): void;
}

/** The page indicator. The dots are pressable, for users who can't swipe. */
export function CarouselDots({ count, current, dotStyle, showSlide }: Props) {
  const { color, currentColor, size, currentWidth = size, bottom } = dotStyle;
  return (
    <View
      style={[
        styles.dots,
        bottom === undefined ? styles.below : [styles.overlaid, { bottom: bottom - MARGIN }],
      ]}
    >
      {Array.from({ length: count }, (_, index) => {
        const isCurrent = index === current;
        return (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: the dots never change their order
            key={index}
            role="button"
            aria-label={`Slide ${index + 1} of ${count}`}
            aria-current={isCurrent}
            // Beside a dot is the next one's place.
            hitSlop={{
              top: REACH,
              bottom: REACH,
              left: index === 0 ? REACH : 0,
              right: index === count - 1 ? REACH : 0,
            }}
            onPress={() => showSlide(index)}
            style={styles.touchTarget}
          >
            <View
              style={{
                width: isCurrent ? currentWidth : size,
                height: size,
                borderRadius: size / 2,
                backgroundColor: isCurrent ? currentColor : color,
              }}
            />
          </Pressable>
        );
      })}
    </View>
  );
}

const MARGIN = 4;
/** How far from the dots a touch still counts. */
const REACH = 14;

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', alignSelf: 'center' },
  below: { marginTop: 10 - MARGIN },
  overlaid: { position: 'absolute' },
  touchTarget: { padding: MARGIN },
});
