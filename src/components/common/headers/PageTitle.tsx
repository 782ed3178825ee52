import { TextComponent } from '@/theme/TextComponent';

interface Props {
  children?: string;
  /** The whole title, where `children` is cut to fit. */
  'aria-label'?: string;
  color?: string;
}

/** The title in the navigator's header. */
export function PageTitle({ children, 'aria-label': label, color = 'black' }: Props) {
  // An empty heading would be the first thing on the page for a screen reader.
  if (!children) return null;
  return (
    <TextComponent
      role="heading"
      aria-label={label}
      numberOfLines={2} // the end of a bond's name tells it from others
      style={{ fontSize: 18, fontWeight: '600', lineHeight: 20, color }}
    >
      {children}
    </TextComponent>
  );
}

/** A header's options for a title that doesn't fit: screen readers read the whole one. */
export const shortTitle = (title: string, shown: string) => ({
  title,
  headerTitle: () => <PageTitle aria-label={title}>{shown}</PageTitle>,
});
