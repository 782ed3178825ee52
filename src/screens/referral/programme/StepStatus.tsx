import { StyleSheet } from 'react-native';
import { Badge } from '@/components/common/Badge';
import { Text, TextStyles } from '@/theme/typography';

/** The general programme shows a status as a pill, the deposit programme as coloured text. */
export type StatusLook = 'pill' | 'text';

interface Props {
  isDone: boolean;
  look: StatusLook;
}

export function StepStatus({ isDone, look }: Props) {
  const label = isDone ? 'Done' : 'Pending';
  if (look === 'pill') {
    return <Badge size="S" style="subtle" variant={isDone ? 'success' : 'warning'} label={label} />;
  }
  return (
    <Text
      defaultStyle={TextStyles.Compact.Medium['2XS']}
      style={isDone ? styles.done : styles.pending}
    >
      {label}
    </Text>
  );
}

const styles = StyleSheet.create({
  done: { color: '#2FAB73' },
  pending: { color: '#F6850A' },
});
