import type { TextStyle } from 'react-native';
import { type TextColor, TextStyles } from '@/theme/typography';

export const UPDATING = 'Updating...';

interface Amount {
  value: string;
  valueStyle: TextStyle;
  valueColor?: TextColor;
}

/** While an amount lacks an order, the weight beside it matters more. The line keeps its height. */
export const amountOrUpdating = (value: string | undefined, valueStyle: TextStyle): Amount =>
  value === undefined
    ? {
        value: UPDATING,
        valueStyle: { ...TextStyles.Compact.Regular.S, lineHeight: valueStyle.lineHeight },
        valueColor: 'mid',
      }
    : { value, valueStyle };
