/*
 * Lays out a bordered card from left to right: an optional logo, a column of texts, the arrow
 * button and then any children. The name decides whether the column has content, because the
 * tagline and the figures are nested under it and disappear without it. The border takes its
 * colour from the current theme at each render, while the logo's size is settled once, when the
 * module loads.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isNarrow } from '@/constants/metrics';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { IconButton } from '../buttons/IconButton';
import { Picture } from '../Picture';
import { SeparatedRow } from '../text/SeparatedRow';
import { ShortText } from '../text/ShortText';

interface Props {
  /**
   * An empty string counts as missing: no picture is rendered, and no gap is left for it.
   */
  logo?: string;
  /**
   * Also completes the arrow button's label, which reads "View product" when this is missing or
   * empty.
   */
  name?: string;
  maxNameLength?: number;
  /** A selling point, below the name. */
  tagline?: string;
  /** The price or the return. */
  figure?: string;
  /** Beside the figure. */
  subText?: string;
  /** Called by the arrow button. */
  onPress?(): void;
  /**
   * Merged after the card's own styles and the themed border, so it can override both.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A card that offers a product in one row. */
export function ProductRow({
  logo,
  name,
  maxNameLength = Number.POSITIVE_INFINITY,
  tagline,
  figure,
  subText,
  onPress,
  style,
  children,
}: Props) {
  const { theme } = useTheme();
  return (
    <View style={[styles.card, { borderColor: Color.Stroke.default[theme] }, style]}>
      {!!logo && <Picture uri={logo} fit="cover" style={styles.logo} />}
      <View style={styles.texts}>
        {!!name && (
          <>
            <ShortText
              length={maxNameLength}
              defaultStyle={TextStyles.Title['3XS']}
              numberOfLines={1}
            >
              {name}
            </ShortText>
            {!!tagline && (
              <Text defaultStyle={TextStyles.Compact.Medium.XS} color="brand.primary">
                {tagline}
              </Text>
            )}
            <SeparatedRow>
              <Text defaultStyle={TextStyles.Compact.Medium.S}>{figure}</Text>
              <Text defaultStyle={TextStyles.Compact.Regular.XS} color="dim">
                {subText}
              </Text>
            </SeparatedRow>
          </>
        )}
      </View>
      <IconButton
        icon="arrow-narrow-right"
        size="S"
        style="secondary"
        aria-label={`View ${name || 'product'}`}
        onPress={onPress}
      />
      {children}
    </View>
  );
}

/** On a narrow phone the figures need some of its width. */
const LOGO_SIZE = isNarrow ? 56 : 72;

/**
 * `texts` takes the width that its siblings leave and is rendered even when empty, which keeps the
 * arrow at the far end of a card without a name.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S6,
    maxWidth: 900,
    padding: Space.S6,
    borderWidth: 1,
    borderRadius: Radius.XL,
  },
  logo: { width: LOGO_SIZE, height: LOGO_SIZE, borderRadius: Radius.L },
  texts: { flex: 1, gap: Space.S3 },
});
