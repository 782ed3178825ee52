import type { StyleProp, TextStyle } from 'react-native';
import { gainColor } from '@/theme/gainColor';
import { Text, TextStyles } from '@/theme/typography';
import { formatPercent, type NumberOptions } from '@/utils/figures';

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
