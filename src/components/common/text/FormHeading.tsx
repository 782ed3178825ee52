/*
 * Stacks a small label over a title and leaves out whichever is empty, so that no gap is kept for
 * it. Only the title is announced as a heading.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  label?: string;
  title?: string;
}

/** The heading of a form step. */
export const FormHeading = memo(function FormHeading({ label = '', title = '' }: Props) {
  return (
    <View style={styles.heading}>
      {label !== '' && (
        <Text defaultStyle={TextStyles.Eyebrow.S} color="dim">
          {label}
        </Text>
      )}
      {title !== '' && (
        <Text role="heading" defaultStyle={TextStyles.Title.M}>
          {title}
        </Text>
      )}
    </View>
  );
});

/**
 * The padding stays even when both texts are empty.
 */
const styles = StyleSheet.create({
  heading: {
    gap: Space.S4,
    paddingTop: Space.S9,
    paddingBottom: Space.S12,
    paddingHorizontal: Space.S9,
  },
});
