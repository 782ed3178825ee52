import type { StyleProp, TextStyle } from 'react-native';
import { Text, TextStyles } from '@/theme/typography';
import { formatNumber, formatPercent, type NumberOptions } from '@/utils/figures';

/** The text colour of a gain, a loss, or neither. */
export function gainColor(value: number | undefined, neutral: 'default' | 'mid' = 'default') {
  // By what is shown: a thousandth of a per cent is neither.
  const shown = Number(formatNumber(value ?? 0, { style: 'fixed' }));
  if (shown === 0) return neutral;
  return shown > 0 ? 'validation.success' : 'validation.error';
}

interface Props {
  /** In per cent. */
  value: number | undefined;
  format?: NumberOptions['style'];
  style?: StyleProp<TextStyle>;
}

export function ReturnText({ value, format, style }: Props) {
  return (
    <Text defaultStyle={TextStyles.Paragraph.Medium.XS} color={gainColor(value)} style={style}>
      {formatPercent(value, { style: format })}
    </Text>
  );
}
