import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { copyToClipboard } from '@/services/copyToClipboard';
import { Colors } from '@/theme/appStyles';
import { Space } from '@/theme/tokens';
import { Icon } from '../Icon';
import { Touchable } from '../Touchable';

interface Props {
  orderId: string;
  /** The id, in the card's own text style. */
  children: ReactNode;
}

export function CopyOrderIdButton({ orderId, children }: Props) {
  return (
    <Touchable
      aria-label={`Copy transaction id ${orderId}`}
      hitSlop={10}
      onPress={() => copyToClipboard(orderId)}
      style={styles.button}
    >
      {children}
      <Icon name="content-copy" size={16} color={Colors.secondary} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: Space.S3 },
});
