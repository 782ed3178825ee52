import { Pressable, StyleSheet, View } from 'react-native';

export interface DotLook {
  color: string;
  currentColor: string;
  size: number;
  currentWidth?: number;
  /** Above the lower edge of the slides. Without it the dots stand below them. */
  bottom?: number;
}

interface Props {
  count: number;
  current: number;
  look: DotLook;
  showSlide(index: number): void;
}

/** Tells which slide shows. Who can't swipe presses a dot. */
export function CarouselDots({ count, current, look, showSlide }: Props) {
  const { color, currentColor, size, currentWidth = size, bottom } = look;
  return (
    <View
      style={[
        styles.dots,
        bottom === undefined ? styles.below : [styles.over, { bottom: bottom - MARGIN }],
      ]}
    >
      {Array.from({ length: count }, (_, index) => {
        const isCurrent = index === current;
        return (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
            key={index}
            role="button"
            aria-label={`Slide ${index + 1} of ${count}`}
            aria-current={isCurrent}
            onPress={() => showSlide(index)}
            style={styles.place}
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

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', alignSelf: 'center' },
  below: { marginTop: 10 - MARGIN },
  over: { position: 'absolute' },
  place: { padding: MARGIN },
});
