import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { copyToClipboard } from '@/services/copyToClipboard';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Icon } from '../Icon';
import { Touchable } from '../Touchable';

interface Props {
  text: string;
  /** What the text is, for the button's accessible name. */
  name: string;
  /** The text as it is shown. */
  children: ReactNode;
}

export function CopyButton({ text, name, children }: Props) {
  return (
    <Touchable
      aria-label={`Copy ${name} ${text}`}
      hitSlop={14}
      onPress={() => copyToClipboard(text)}
      style={styles.button}
    >
      {children}
      <Icon name="content-copy" size={16} color={legacyColors.secondary} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: Space.S3 },
});
