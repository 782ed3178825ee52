import type { StyleProp, ViewStyle } from 'react-native';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { Text } from '@/theme/typography';
import { styles } from './styles';

interface Props {
  label: string;
  icon?: string;
  /** Tells apart buttons with the same label; must start with that label. */
  'aria-label'?: string;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
}

export function PrimaryButton({ label, icon = '', style, ...props }: Props) {
  return (
    <Touchable {...props} style={[styles.primaryButton, style]}>
      {icon !== '' && <Svg icon={icon} size={20} stroke="white" />}
      <Text style={styles.primaryButtonText}>{label}</Text>
    </Touchable>
  );
}
