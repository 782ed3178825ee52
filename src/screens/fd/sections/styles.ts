import { StyleSheet } from 'react-native';
import { cardWidth, scaleFont, scaleHeight, scaleWidth } from '@/constants/metrics';
import { Radius, Space } from '@/theme/tokens';
import { TextStyles } from '@/theme/typography';

// Sizes are designed for a large phone: they scale down with the window and system font, never up.
export const scaledWidth = (size: number) => Math.min(scaleWidth(size), size);
export const scaledHeight = (size: number) => Math.min(scaleHeight(size), size);
const font = (size: number) => Math.min(scaleFont(size), size);

const scaledText = <Style extends { fontSize: number; lineHeight: number }>(style: Style) => ({
  ...style,
  fontSize: font(style.fontSize),
  lineHeight: font(style.lineHeight),
});

const { Title, Compact } = TextStyles;

/** Shared by the sections about fixed deposits. */
export const styles = StyleSheet.create({
  contentContainer: { gap: scaledHeight(Space.S11) },
  margins: { marginHorizontal: scaledWidth(Space.S7) },
  /** A section with its own background, as wide as the page. */
  band: {
    gap: scaledHeight(Space.S9),
    paddingVertical: scaledHeight(Space.S11),
    paddingHorizontal: scaledWidth(Space.S7),
  },
  inCarousel: { width: cardWidth(330) },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { ...scaledText(Title.S), textAlign: 'center' },
  subtitle: scaledText(Title['2XS']),
  bodyText: scaledText(Compact.Regular.S),
  boldText: scaledText(Compact.Semibold.M),
  image: { width: '100%', borderRadius: Radius.M },
});
