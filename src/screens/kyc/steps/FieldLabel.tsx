import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { dim } from '@/components/common/inputs/labeledBox';
import { FontSize } from '@/theme/tokens';
import { Text } from '@/theme/typography';

interface Props {
  label: string;
  isRequired?: boolean;
  style?: StyleProp<TextStyle>;
}

/** The caption above a control. */
export const FieldLabel = ({ label, isRequired = true, style }: Props) => (
  <Text defaultStyle={styles.label} style={style}>
    {isRequired ? `${label}\u00a0*` : label}
  </Text>
);

const styles = StyleSheet.create({ label: { fontSize: FontSize.S, color: dim } });
