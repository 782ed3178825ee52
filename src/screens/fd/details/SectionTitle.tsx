/*
 * Draws a section's title with the heading role for screen readers.
 */
import { Text, TextStyles } from '@/theme/typography';

export function SectionTitle({ title }: { title: string }) {
  return (
    <Text role="heading" defaultStyle={TextStyles.Title['2XS']}>
      {title}
    </Text>
  );
}
