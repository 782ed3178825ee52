import { StyleSheet, View } from 'react-native';
import { Svg } from '@/components/common/Svg';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius } from '@/theme/tokens';

/** Arrow that marks a row or card as pressable. It points outwards for an external target. */
export function ArrowCircle({ isExternal = false }: { isExternal?: boolean }) {
  const { theme } = useTheme();
  return (
    <View style={[styles.circle, { borderColor: Color.Stroke.mid[theme] }]}>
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
    width: 28,
    height: 28,
    borderWidth: 1,
    borderRadius: Radius.ROUND,
  },
});
