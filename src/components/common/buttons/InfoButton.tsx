import { showAlert } from '@/platform/alert';
import { useTheme } from '@/theme/ThemeContext';
import { Color } from '@/theme/tokens';
import { Icon } from '../Icon';
import { Touchable } from '../Touchable';

interface Props {
  /** What it explains, for screen readers: "Settlement Date". */
  topic: string;
  text?: string;
  /** For an explanation that is too long for an alert. */
  onPress?(): void;
  /** The icon's colour, for a coloured background. */
  color?: string;
}

/** An information icon that shows its explanation in an alert. */
export function InfoButton({ topic, text, onPress, color }: Props) {
  const { theme } = useTheme();
  return (
    <Touchable
      aria-label={`About ${topic}`}
      hitSlop={14}
      onPress={onPress ?? (() => showAlert('', text))}
    >
      <Icon name="information-outline" size={16} color={color ?? Color.Icon.mid[theme]} />
    </Touchable>
  );
}
