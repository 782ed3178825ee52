import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius } from '@/theme/tokens';
import { Svg } from './Svg';

interface Props {
  /** Points outwards, for an external target. */
  isExternal?: boolean;
  size?: number;
}

/** Marks a row or card as pressable. */
export function ArrowCircle({ isExternal = false, size = 28 }: Props) {
  const { theme } = useTheme();
  return (
    <View
      style={[
        styles.circle,
        { width: size, height: size, borderColor: Color.Stroke.mid[theme] },
        { backgroundColor: Color.Fill.default[theme] },
      ]}
    >
      <Svg
        icon={isExternal ? 'arrow-narrow-up-right' : 'arrow-narrow-right'}
        size={16}
        strokeWidth={1.5}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: Radius.ROUND,
  },
});
