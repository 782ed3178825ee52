import { Text, type TextProps } from '@/theme/typography';
import { shorten } from '@/utils/text';

interface Props extends Omit<TextProps, 'children' | 'aria-label'> {
  children: string;
  /** What is longer is cut to this many characters. */
  length: number;
}

/** A text that is cut to fit its place. Screen readers read all of it. */
export const ShortText = ({ children, length, ...props }: Props) => (
  <Text aria-label={children} {...props}>
    {shorten(children, length)}
  </Text>
);
