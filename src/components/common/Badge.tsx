import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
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
  /** Laid over everything else. */
  badgeStyle?: StyleProp<ViewStyle>;
}

const SIZES = {
  S: { box: { minHeight: 24, gap: Space.S3 }, text: TextStyles.Paragraph.Medium.XS, icon: 12 },
  M: { box: { minHeight: 32, gap: Space.S4 }, text: TextStyles.Paragraph.Medium.S, icon: 16 },
} as const;

interface Look {
  fill?: ThemedColor;
  label: ThemedColor;
}
type Looks = Record<Style, Look> & { border: ThemedColor };

const { Fill, Stroke, Text: TextColor } = Color;

const validation = (kind: 'info' | 'error' | 'success' | 'warning'): Looks => {
  const label = TextColor.validation[kind];
  return {
    strong: { fill: Fill.validation[kind], label: TextColor.static['always-white'] },
    subtle: { fill: Fill.validation[`${kind}-dim`], label },
    outline: { label },
    border: Stroke.validation[kind],
  };
};

const LOOKS: Readonly<Record<Variant, Looks>> = {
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

/** A small pill with a status. Styles and variants may come from a server: unknown ones stay plain. */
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
  const measures = size && SIZES[size];
  const looks: Looks | undefined = LOOKS[variant];
  const look = style && looks?.[style];
  const labelColour = look?.label[theme];

  return (
    <Pressable
      role={onPress && 'button'}
      onPress={onPress}
      style={[
        styles.badge,
        measures?.box,
        { backgroundColor: look?.fill?.[theme] },
        style === 'outline' && { borderWidth: 1, borderColor: looks?.border[theme] },
        badgeStyle,
      ]}
    >
      <Text defaultStyle={measures?.text} style={labelColour && { color: labelColour }}>
        {label}
      </Text>
      {trailIcon !== '' && (
        <Svg
          icon={trailIcon}
          size={measures?.icon}
          stroke={labelColour}
          {...trailIconStyle}
          onPress={trailIconCallback}
        />
      )}
    </Pressable>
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
