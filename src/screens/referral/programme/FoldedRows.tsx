import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Space } from '@/theme/tokens';

interface Props<Row> {
  rows: readonly Row[];
  /** How many are shown at first. */
  limit: number;
  /** A large button reads "Show More", a small one "View More". */
  verb?: 'Show' | 'View';
  children(shown: readonly Row[]): ReactNode;
}

/** Shows the first rows of a list, and the others at the press of a button. */
export function FoldedRows<Row>({ rows, limit, verb = 'View', children }: Props<Row>) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.rows}>
      {children(isOpen ? rows : rows.slice(0, limit))}
      {rows.length > limit && (
        <RegularButton
          size={verb === 'Show' ? 'M' : 'S'}
          style="secondary"
          label={`${verb} ${isOpen ? 'Less' : 'More'}`}
          buttonStyle={styles.button}
          onPress={() => setIsOpen(!isOpen)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: Space.S6 },
  button: { alignSelf: 'center' },
});
