import { StyleSheet } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { GLYPHS, type IconName } from '@/assets/glyphs';

interface Props {
  /** Add a missing one with `npm run icons -- <name>`. */
  name: IconName;
  size: number;
  color: string;
}

/**
 * A bundled icon; `Svg` draws those of the asset host. It is hidden from screen readers, so a
 * control that shows nothing else needs an `aria-label`.
 */
export function Icon({ name, size, color }: Props) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 512 512" style={styles.icon}>
      <Path d={GLYPHS[name]} fill={color} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  // A View's defaults. Without them browsers shrink an <svg>, and paint it under absolute siblings.
  icon: { flexShrink: 0, position: 'relative' },
});
