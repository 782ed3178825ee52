import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { IconButton } from '../buttons/IconButton';
import { Picture } from '../Picture';
import { Svg } from '../Svg';
import { ShortText } from '../text/ShortText';

interface Props {
  logo?: string;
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
  const dim = Color.Icon.dim[theme];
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
            <View style={styles.figures}>
              <Text defaultStyle={TextStyles.Compact.Medium.S}>{figure}</Text>
              <Svg icon="ellipse" size={4} fill={dim} stroke={dim} />
              <Text defaultStyle={TextStyles.Compact.Regular.XS} color="dim">
                {subText}
              </Text>
            </View>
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
  logo: { width: 72, height: 72, borderRadius: Radius.L },
  texts: { flex: 1, gap: Space.S3 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Space.S4 },
});
