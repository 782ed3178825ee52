import { StyleSheet } from 'react-native';
import { AlertText } from '@/components/common/text/AlertText';
import { TextStyles } from '@/theme/typography';

/** A line under a step's button, such as why it can't be pressed. */
export function ButtonHint({ text }: { text: string }) {
  return (
    <AlertText
      role="status"
      defaultStyle={TextStyles.Compact.Regular.XS}
      color="mid"
      style={styles.hint}
    >
      {text}
    </AlertText>
  );
}

const styles = StyleSheet.create({ hint: { textAlign: 'center' } });
