import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  /** The component and the state that it is shown in. */
  name: string;
  children: ReactNode;
  /** Lays the examples out in a row. */
  inRow?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One component in one state, or in a few that are best seen together. */
export function Case({ name, children, inRow = false, style }: Props) {
  return (
    <View style={styles.case}>
      <Text defaultStyle={TextStyles.Compact.Medium.XS} color="mid">
        {name}
      </Text>
      <View style={[inRow ? styles.row : styles.column, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  case: { gap: Space.S5 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Space.S6 },
  column: { gap: Space.S6 },
});
