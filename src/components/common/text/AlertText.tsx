import { useAnnouncement } from '@/hooks/useAnnouncement';
import { Text, type TextProps } from '@/theme/typography';

interface Props extends TextProps {
  children: string;
}

/** A message that screen readers speak when it appears or changes. */
export function AlertText({ children, ...props }: Props) {
  useAnnouncement(children);
  return (
    <Text role="alert" aria-live="polite" {...props}>
      {children}
    </Text>
  );
}
