import { memo } from 'react';
import {
  ActivityIndicator,
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { logPress, type PressEvent } from '../pressEvent';
import { Svg, type SvgProps } from '../Svg';
import { Touchable } from '../Touchable';
import {
  type ButtonColor,
  type ButtonSize,
  type ButtonStyle,
  resolveButtonColors,
} from './buttonColors';
import { useSizeCheck } from './useSizeCheck';

interface Props extends PressEvent {
  size?: ButtonSize;
  label?: string;
  style?: ButtonStyle;
  color?: ButtonColor;
  width?: DimensionValue;
  /** A small badge under the button, such as "Coming Soon". */
  tag?: string;
  disabled?: boolean;
  /** Doesn't hide the label or block presses: for that, also clear `label` and set `disabled`. */
  showActivityIndicator?: boolean;
  leadIcon?: string;
  trailIcon?: string;
  leadIconStyle?: SvgProps;
  trailIconStyle?: SvgProps;
  buttonStyle?: StyleProp<ViewStyle>;
  onPress?(): void;
  /** The accessible name, when `label` is empty or not descriptive. */
  'aria-label'?: string;
}

/** Makes the touch area of a small button 44 high. */
const SMALL_HIT_SLOP = { top: 4, bottom: 4 };

const SIZES = {
  S: {
    box: { height: 36, paddingVertical: Space.S4, paddingHorizontal: Space.S6 },
    labelPadding: Space.S4,
    icon: 16,
  },
  M: {
    box: { height: 48, paddingVertical: Space.S5, paddingHorizontal: Space.S7 },
    labelPadding: Space.S5,
    icon: 24,
  },
  L: {
    box: { height: 64, paddingVertical: Space.S7, paddingHorizontal: Space.S9 },
    labelPadding: Space.S6,
    icon: 32,
  },
  XS: undefined,
} as const;

export const RegularButton = memo(function RegularButton({
  size,
  label = '',
  style = 'primary',
  color = 'default',
  width,
  tag = '',
  disabled = false,
  showActivityIndicator = false,
  leadIcon = '',
  trailIcon = '',
  leadIconStyle,
  trailIconStyle,
  buttonStyle,
  eventName,
  eventData,
  onPress,
  'aria-label': name,
}: Props) {
  const { theme } = useTheme();
  const colors = resolveButtonColors(style, color, disabled);
  const dimensions = size && SIZES[size];
  useSizeCheck(size, !!dimensions, 'Regular Button');

  const press = () => {
    logPress({ eventName, eventData });
    onPress?.();
  };
  const contentColour = colors.content[theme];
  const icon = { size: dimensions?.icon, stroke: Color.Icon.default[theme] };

  return (
    <Touchable
      aria-label={name}
      aria-busy={showActivityIndicator}
      disabled={disabled}
      hitSlop={size === 'S' ? SMALL_HIT_SLOP : undefined}
      onPress={press}
      style={[
        styles.button,
        dimensions?.box,
        colors.border && { borderWidth: 1, borderColor: colors.border[theme] },
        { backgroundColor: colors.background?.[theme] },
        width !== undefined && { width },
        buttonStyle,
      ]}
    >
      {leadIcon !== '' && <Svg icon={leadIcon} {...icon} {...leadIconStyle} />}
      {(label !== '' || showActivityIndicator) && (
        <View style={[styles.label, { paddingHorizontal: dimensions?.labelPadding }]}>
          {label !== '' && (
            <Text
              defaultStyle={size && TextStyles.Paragraph.Medium[size]}
              style={{ color: contentColour }}
            >
              {label}
            </Text>
          )}
          {showActivityIndicator && <ActivityIndicator size="small" color={contentColour} />}
        </View>
      )}
      {trailIcon !== '' && <Svg icon={trailIcon} {...icon} {...trailIconStyle} />}
      {tag !== '' && <Tag text={tag} />}
    </Touchable>
  );
});

function Tag({ text }: { text: string }) {
  const { theme } = useTheme();
  return (
    <View style={styles.tagContainer}>
      <View style={[styles.tag, { backgroundColor: Color.Fill.inverse.secondary[theme] }]}>
        <Text numberOfLines={1} color="inverse.default" style={styles.tagText}>
          {text.toUpperCase()}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.ROUND,
  },
  label: { flexDirection: 'row', alignItems: 'center', gap: Space.S5 },
  tagContainer: { position: 'absolute', left: 0, right: 0, bottom: -10, alignItems: 'center' },
  tag: {
    marginHorizontal: -4,
    paddingVertical: 2,
    paddingHorizontal: 4,
    borderRadius: 4,
  },
  tagText: { fontSize: 7.5, lineHeight: 14, fontWeight: '500', textAlign: 'center' },
});
