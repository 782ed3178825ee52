import { StyleSheet } from 'react-native';
import { Text, TextStyles } from '@/theme/typography';

/** A line under a step's button, such as why it can't be pressed. */
export function ButtonHint({ text }: { text: string }) {
  return (
    <Text
      role="status"
      defaultStyle={TextStyles.Compact.Regular.XS}
      color="mid"
      style={styles.hint}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({ hint: { textAlign: 'center' } });
