/*
 * Draws the pill-shaped button in the brand colour that the sections use for their main action.
 * The label and the optional icon are drawn here, and the remaining props go straight to
 * Touchable.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { scaledHeight, scaledWidth, styles as shared } from './styles';

interface Props {
  label: string;
  icon?: string;
  /** Tells apart buttons with the same label; must start with that label. */
  'aria-label'?: string;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
}

/**
 * An empty icon name means no icon, so leaving it out and passing '' have the same effect. The
 * rest in props is onPress and aria-label; a prop added to the interface reaches Touchable the
 * same way.
 */
export function PrimaryButton({ label, icon = '', style, ...props }: Props) {
  const { theme } = useTheme();
  const backgroundColor = Color.Fill.brand.primary[theme];
  return (
    <Touchable {...props} style={[shared.row, styles.button, { backgroundColor }, style]}>
      {icon !== '' && (
        <Svg icon={icon} size={20} stroke={Color.Icon['on-primary'].default[theme]} />
      )}
      <Text defaultStyle={shared.boldText} color="on-primary.default">
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * The caller's style comes after this one and can override it, as FDBarGraph does with width. The
 * height of 48 is a minimum, so larger text can still stretch the button.
 */
const styles = StyleSheet.create({
  button: {
    justifyContent: 'center',
    gap: Space.S5,
    minHeight: 48,
    paddingVertical: scaledHeight(Space.S5),
    paddingHorizontal: scaledWidth(Space.S9),
    borderRadius: Radius.ROUND,
  },
});
