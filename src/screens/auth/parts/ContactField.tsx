import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Field, FieldBox, type FieldProps } from '@/components/common/inputs/Field';
import { useTheme } from '@/theme/ThemeContext';
import { Color, FontSize, Radius, Space } from '@/theme/tokens';
import { REDDIT_SANS_FONT } from '@/theme/typography';

interface Props extends Omit<FieldProps, 'style' | 'tint'> {
  /** Rendered before the input: an icon or a fixed prefix. */
  lead?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
}

/** The large field of the sign-in screens. */
export function ContactField({ lead, textStyle, ...field }: Props) {
  const { theme } = useTheme();
  return (
    <FieldBox style={[styles.box, { borderColor: Color.Stroke.default[theme] }]}>
      {lead}
      <Field
        placeholderTextColor={Color.Text.dim[theme]}
        tint="grey"
        {...field}
        style={[styles.field, { color: Color.Text.default[theme] }, textStyle]}
      />
    </FieldBox>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 64,
    gap: Space.S5,
    paddingHorizontal: Space.S7,
    borderWidth: 1,
    borderRadius: Radius.L,
  },
  field: {
    flex: 1,
    height: '100%',
    fontFamily: REDDIT_SANS_FONT.REGULAR,
    fontSize: FontSize.M,
  },
});
