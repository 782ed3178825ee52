import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/common/buttons/IconButton';
import type { FigureProps } from '@/components/common/text/Figure';
import { Space } from '@/theme/tokens';
import { LabelledAmount } from './LabelledAmount';

interface Props extends Pick<FigureProps, 'valueStyle' | 'valueColor'> {
  label?: string;
  value: string;
  /** The return, beside the value. */
  children?: ReactNode;
  /** Opens the product's chip. */
  onOpen(): void;
  /** Names the button that does. */
  openLabel: string;
}

/** The head of a product's card on the overall chip. */
export function CurrentValue({
  label = 'Current Value',
  value,
  children,
  onOpen,
  openLabel,
  ...style
}: Props) {
  return (
    <View style={styles.head}>
      <LabelledAmount isMain label={label} value={value} {...style} style={styles.amount}>
        {children}
      </LabelledAmount>
      <IconButton
        size="S"
        style="secondary"
        icon="arrow-narrow-right"
        aria-label={openLabel}
        onPress={onOpen}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: Space.S7 },
  amount: { flex: 1 },
});
