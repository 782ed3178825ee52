/*
 * Draws five stars as a radio group. It holds no state: a press reports the star's number, and the
 * new value comes back through `ratings`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';

interface Props {
  /** How many stars are chosen. */
  ratings: number;
  /**
   * Gets 1 to 5, also when the chosen star is pressed again; a press cannot return the rating to
   * 0.
   */
  setRatings(ratings: number): void;
}

const STARS = [1, 2, 3, 4, 5];

export function RatingCard({ ratings, setRatings }: Props) {
  // Filling and checking differ: with `ratings` 3, stars 1 to 3 are filled, but only star 3 is
  // checked, as a radio group allows one choice. With 0, none is either.
  return (
    <View role="radiogroup" aria-label="Rating" style={styles.row}>
      {STARS.map((star) => (
        <Pressable
          key={star}
          role="radio"
          aria-label={star === 1 ? '1 star' : `${star} stars`}
          aria-checked={star === ratings}
          onPress={() => setRatings(star)}
          style={styles.star}
        >
          {star <= ratings ? (
            <Icon name="star" size={30} color="#F7CE55" />
          ) : (
            <Icon name="star-outline" size={30} color="grey" />
          )}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  star: { paddingVertical: 7, paddingHorizontal: 5 },
});
