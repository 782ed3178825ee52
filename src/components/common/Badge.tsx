import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space, type ThemedColor } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Svg, type SvgProps } from './Svg';

export const BadgeSizes = { S: 'S', M: 'M' } as const;
export const BadgeStyles = { STRONG: 'strong', SUBTLE: 'subtle', OUTLINE: 'outline' } as const;
export const BadgeVariants = {
  INFO: 'info',
  ERROR: 'error',
  SUCCESS: 'success',
  WARNING: 'warning',
  NEUTRAL: 'neutral',
  PRIMARY: 'primary',
} as const;

type Style = (typeof BadgeStyles)[keyof typeof BadgeStyles];
type Variant = (typeof BadgeVariants)[keyof typeof BadgeVariants];

interface Props {
  label?: string;
  size?: keyof typeof BadgeSizes;
  style?: Style;
  variant?: Variant;
  trailIcon?: string;
  trailIconStyle?: SvgProps;
  trailIconCallback?(): void;
  onPress?(): void;
  /** Overrides all other styles. */
  badgeStyle?: StyleProp<ViewStyle>;
}

const SIZES = {
  S: { box: { minHeight: 24, gap: Space.S3 }, text: TextStyles.Paragraph.Medium.XS, icon: 12 },
  M: { box: { minHeight: 32, gap: Space.S4 }, text: TextStyles.Paragraph.Medium.S, icon: 16 },
} as const;

interface BadgeColors {
  fill?: ThemedColor;
  label: ThemedColor;
}
type Palette = Record<Style, BadgeColors> & { border: ThemedColor };

const { Fill, Stroke, Text: TextColor } = Color;

const validation = (kind: 'info' | 'error' | 'success' | 'warning'): Palette => {
  const label = TextColor.validation[kind];
  return {
    strong: { fill: Fill.validation[kind], label: TextColor.static['always-white'] },
    subtle: { fill: Fill.validation[`${kind}-dim`], label },
    outline: { label },
    border: Stroke.validation[kind],
  };
};

const PALETTES: Readonly<Record<Variant, Palette>> = {
  neutral: {
    strong: { fill: Fill.inverse.default, label: TextColor.inverse.default },
    subtle: { fill: Fill.secondary, label: TextColor.default },
    outline: { label: TextColor.mid },
    border: Stroke.default,
  },
  primary: {
    strong: { fill: Fill.brand.primary, label: TextColor['on-primary'].default },
    subtle: { fill: Fill.brand['primary-light'], label: TextColor.brand.primary },
    outline: { label: TextColor.brand.primary },
    border: Stroke.brand.primary,
  },
  info: validation('info'),
  error: validation('error'),
  success: validation('success'),
  warning: validation('warning'),
};

/** A status pill. Styles and variants may come from the server; unknown ones render unstyled. */
export const Badge = memo(function Badge({
  label = '',
  size,
  style,
  variant = 'neutral',
  trailIcon = '',
  trailIconStyle,
  trailIconCallback,
  onPress,
  badgeStyle,
}: Props) {
  const { theme } = useTheme();
  const dimensions = size && SIZES[size];
  const palette: Palette | undefined = PALETTES[variant];
  const colors = style && palette?.[style];
  const labelColour = colors?.label[theme];

  const Box = onPress ? Pressable : View;

  return (
    <Box
      role={onPress && 'button'}
      onPress={onPress}
      style={[
        styles.badge,
        dimensions?.box,
        { backgroundColor: colors?.fill?.[theme] },
        style === 'outline' && { borderWidth: 1, borderColor: palette?.border[theme] },
        badgeStyle,
      ]}
    >
      <Text defaultStyle={dimensions?.text} style={labelColour && { color: labelColour }}>
        {label}
      </Text>
      {trailIcon !== '' && (
        <Svg
          icon={trailIcon}
          size={dimensions?.icon}
          stroke={labelColour}
          {...trailIconStyle}
          onPress={trailIconCallback}
        />
      )}
    </Box>
  );
});

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Space.S3,
    paddingHorizontal: Space.S5,
    borderRadius: Radius.M,
  },
});
