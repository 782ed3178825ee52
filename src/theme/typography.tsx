/*
 * Chooses the font, metrics and colour of the app's text. `TextStyles` combines weights and sizes
 * into presets; a preset and the caller's own style are flattened together, and `resolveFontFace`
 * then swaps the resulting weight for a font family. The colour takes a separate path: a name such
 * as "brand.primary" is looked up in a flat table and indexed with the current theme.
 * `TextComponent` shares only the font step.
 */
import { memo, type Ref } from 'react';
import {
  Text as NativeText,
  type TextProps as NativeTextProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { useTheme } from './ThemeContext';
import { Color, FontSize, FontWeight, type ThemedColor } from './tokens';

/**
 * Font families. Native builds get the files through app.config.ts. Browsers get subsets with Latin
 * and a few symbols, declared in public/index.html and generated with fonttools:
 *
 *   pyftsubset <file>.ttf --flavor=woff2 --layout-features+=ss01 --name-IDs+=13,14
 *     --unicodes=U+20-7E,U+A0-FF,U+2010-2026,U+20B9,U+2122,U+2190-2199,U+2212,U+2264-2265
 */
export const REDDIT_SANS_FONT = {
  REGULAR: 'RedditSans-Regular',
  MEDIUM: 'RedditSans-Medium',
  SEMIBOLD: 'RedditSans-SemiBold',
  BOLD: 'RedditSans-Bold',
  EXTRA_BOLD: 'RedditSans-ExtraBold',
  EXTRA_LIGHT: 'RedditSans-ExtraLight',
  LIGHT: 'RedditSans-Light',
} as const;

/**
 * Object keys are strings, so 600 and "600" find the same entry. There is no entry for 400 or
 * "normal", which take the fallback to Regular.
 */
const FAMILY_OF_WEIGHT: Readonly<Record<string, string>> = {
  100: REDDIT_SANS_FONT.EXTRA_LIGHT,
  200: REDDIT_SANS_FONT.EXTRA_LIGHT,
  300: REDDIT_SANS_FONT.LIGHT,
  500: REDDIT_SANS_FONT.MEDIUM,
  600: REDDIT_SANS_FONT.SEMIBOLD,
  700: REDDIT_SANS_FONT.BOLD,
  bold: REDDIT_SANS_FONT.BOLD,
  800: REDDIT_SANS_FONT.EXTRA_BOLD,
  900: 'RedditSans-Black',
};

/**
 * Replaces `fontWeight` with the matching font family. If the weight also reached the native view,
 * it would be synthesised on top of that font.
 */
export function resolveFontFace({ fontWeight, ...style }: TextStyle): {
  face: TextStyle;
  style: TextStyle;
} {
  // A missing weight becomes the key "undefined", which also falls back to Regular.
  const fontFamily = FAMILY_OF_WEIGHT[String(fontWeight)] ?? REDDIT_SANS_FONT.REGULAR;
  // "stylistic-one" is the font feature ss01, so the browser subsets must keep it.
  return { face: { fontFamily, fontVariant: ['stylistic-one'] }, style };
}

type Weight = (typeof FontWeight)[keyof typeof FontWeight];

/**
 * The results differ only in weight; sizes and line heights are the same for each.
 */
const paragraph = (fontWeight: Weight) => ({
  '2XS': { fontWeight, fontSize: FontSize['2XS'], lineHeight: 16 },
  XS: { fontWeight, fontSize: FontSize.XS, lineHeight: 19.2, letterSpacing: 0.12 },
  S: { fontWeight, fontSize: FontSize.S, lineHeight: 22.4, letterSpacing: 0.14 },
  M: { fontWeight, fontSize: FontSize.M, lineHeight: 25.6 },
  L: { fontWeight, fontSize: FontSize.L, lineHeight: 29.52, letterSpacing: -0.18 },
});

/**
 * The sizes of `paragraph` with tighter lines: 22.4 instead of 25.6 for M.
 */
const compact = (fontWeight: Weight) => ({
  '2XS': { fontWeight, fontSize: FontSize['2XS'], lineHeight: 13 },
  XS: { fontWeight, fontSize: FontSize.XS, lineHeight: 16.8 },
  S: { fontWeight, fontSize: FontSize.S, lineHeight: 19.6 },
  M: { fontWeight, fontSize: FontSize.M, lineHeight: 22.4 },
  L: { fontWeight, fontSize: FontSize.L, lineHeight: 25.2 },
});

const { Regular, Medium, Semibold, Bold } = FontWeight;

export const TextStyles = {
  Eyebrow: {
    XS: { fontWeight: Semibold, fontSize: FontSize['2XS'], lineHeight: 12, letterSpacing: 0.4 },
    S: { fontWeight: Semibold, fontSize: FontSize.XS, lineHeight: 14.4, letterSpacing: 0.6 },
    M: { fontWeight: Semibold, fontSize: FontSize.S, lineHeight: 16.8, letterSpacing: 0.7 },
    L: { fontWeight: Semibold, fontSize: FontSize.M, lineHeight: 19.2, letterSpacing: 0.96 },
  },
  Title: {
    '3XS': { fontWeight: Semibold, fontSize: FontSize.M, lineHeight: 20.8 },
    '2XS': { fontWeight: Semibold, fontSize: FontSize.L, lineHeight: 23.4 },
    XS: { fontWeight: Semibold, fontSize: FontSize.XL, lineHeight: 26 },
    S: { fontWeight: Semibold, fontSize: FontSize['3XL'], lineHeight: 31.2, letterSpacing: -0.24 },
    M: { fontWeight: Semibold, fontSize: FontSize['4XL'], lineHeight: 41.6, letterSpacing: -0.48 },
    L: { fontWeight: Semibold, fontSize: FontSize['5XL'], lineHeight: 52, letterSpacing: -0.4 },
  },
  Paragraph: {
    Regular: paragraph(Regular),
    Medium: paragraph(Medium),
    Semibold: {
      ...paragraph(Semibold),
      XL: { fontWeight: Semibold, fontSize: FontSize.XL, lineHeight: 32.8, letterSpacing: -0.2 },
    },
    Bold: {
      ...paragraph(Bold),
      '2XL': {
        fontWeight: Bold,
        fontSize: FontSize['3XL'],
        lineHeight: 39.84,
        letterSpacing: -0.24,
      },
    },
  },
  Compact: {
    Regular: compact(Regular),
    Medium: compact(Medium),
    Semibold: compact(Semibold),
    Bold: compact(Bold),
  },
} as const;

type TextTokens = typeof Color.Text;

/** The path of a token below `Color.Text`: "dim", "brand.primary". */
export type TextColor = {
  /**
   * `dim` is a themed colour, so its name is the path; `brand` is a group, so it yields
   * "brand.primary", "brand.hover" and "brand.disabled".
   */
  [Name in keyof TextTokens]: TextTokens[Name] extends ThemedColor
    ? Name
    : `${Name}.${keyof TextTokens[Name] & string}`;
}[keyof TextTokens];

/**
 * The runtime counterpart of `TextColor`. A `LIGHT` key tells a colour from a group. The cast
 * hides any mismatch from the compiler, so change the two together.
 */
const TEXT_COLORS = Object.fromEntries(
  Object.entries(Color.Text).flatMap(([name, token]) =>
    'LIGHT' in token
      ? [[name, token]]
      : Object.entries(token).map(([variant, color]) => [`${name}.${variant}`, color]),
  ),
) as Record<TextColor, ThemedColor>;

export interface TextProps extends NativeTextProps {
  /** A colour in `style` overrides it. */
  color?: TextColor;
  /** Usually one of `TextStyles`; `style` is applied over it. */
  defaultStyle?: StyleProp<TextStyle>;
  /**
   * Arrives as an ordinary prop and reaches the native element with the other props.
   */
  ref?: Ref<NativeText>;
}

/** The app's text component: Reddit Sans in the theme's text colour. */
export const Text = memo(function Text({
  color = 'default',
  defaultStyle,
  style: ownStyle,
  ...props
}: TextProps) {
  // `memo` does not block context changes, so a toggle still renders the text again.
  const { theme } = useTheme();
  // Merged before the font is chosen, so a weight in `style` beats the preset's: `Title.S` with
  // 700 gives Bold, not SemiBold.
  const { face, style } = resolveFontFace(StyleSheet.flatten([defaultStyle, ownStyle]));

  // The style comes after the face and theme colour, so its own `fontFamily` or `color` wins.
  // Props are spread last, so a caller can replace the role or font scaling.
  return (
    <NativeText
      allowFontScaling={false}
      role={props.onPress && 'button'}
      style={[face, { color: TEXT_COLORS[color][theme] }, style]}
      {...props}
    />
  );
});
