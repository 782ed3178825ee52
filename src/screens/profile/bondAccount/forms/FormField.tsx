/*
 * Stacks a label above whatever control it is given, with a red star unless the field is marked as
 * optional.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppStyles } from '@/theme/appStyles';
import { TextComponent } from '@/theme/TextComponent';
import { Space } from '@/theme/tokens';

interface Props {
  label: string;
  isRequired?: boolean;
  /** The control, and any notes under it. */
  children: ReactNode;
}

/**
 * The star follows a no-break space, so it can't wrap onto a line of its own.
 */
export const FormField = ({ label, isRequired = true, children }: Props) => (
  <View style={styles.field}>
    <TextComponent style={AppStyles.heading3}>
      {label}
      {isRequired && <TextComponent style={styles.star}>{'\u00a0*'}</TextComponent>}
    </TextComponent>
    {children}
  </View>
);

const styles = StyleSheet.create({
  field: { gap: Space.S4 },
  star: { color: 'red' },
});
