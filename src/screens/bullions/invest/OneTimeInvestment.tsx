/*
 * Renders the entry part of a purchase: the quantity fields, a line on the tax, and a selector of
 * ready-made options. It holds no quantity itself. The values come in through `fields` and
 * `conversion`, and both a typed quantity and a chosen option go back through the same `onChange`.
 * The tax line is left out while the fields have an error, and is a single space until there is a
 * conversion, so that the options below don't jump when it arrives.
 */
import { StyleSheet, View } from 'react-native';
import { selectActiveProduct } from '@/store/bullions/selectors';
import type { BullionPriceInput } from '@/store/bullions/state';
import { useAppSelector } from '@/store/store';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatPercent } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import type { Quantity } from '../parts/entry';
import { OptionsSelector } from '../parts/OptionsSelector';
import { QuantityFields } from '../parts/QuantityFields';
import type { useEntry } from '../parts/useEntry';

interface Props extends Pick<ReturnType<typeof useEntry>, 'fields' | 'conversion'> {
  onChange(quantity: Quantity): void;
  /**
   * Goes to the fields and to the options alike, since the quantity can be changed through either.
   */
  isLocked: boolean;
  minAmount: number;
}

/** The amount or the weight of a purchase. */
export function OneTimeInvestment({ fields, conversion, onChange, isLocked, minAmount }: Props) {
  const { productName, productCode } = useAppSelector(selectActiveProduct);
  return (
    <View style={styles.column}>
      <Text defaultStyle={TextStyles.Paragraph.Regular.M}>
        {'Choose an amount or quantity '}
        <Text color="dim">*</Text>
      </Text>
      <QuantityFields {...fields} isLocked={isLocked} onChange={onChange} />
      {fields.error === '' && (
        <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="mid">
          {conversion ? taxLine(productName, conversion) : ' '}
        </Text>
      )}
      <OptionsSelector
        min={minAmount}
        mode="one-time"
        isLocked={isLocked}
        eventData={{ productName, productCode }}
        onSelect={({ unit, value }) => onChange({ field: unit, text: value })}
      />
    </View>
  );
}

const fixed = (amount: number) => formatRupees(amount, { style: 'fixed' });

/**
 * `taxed_amount` is the tax itself, not a sum that includes it: with a `pre_tax_amount` of 100 and
 * a `taxed_amount` of 3, the line adds 3 to 100.
 */
const taxLine = (productName: string, price: BullionPriceInput) =>
  `${productName} worth ${fixed(price.pre_tax_amount)} + ${fixed(price.taxed_amount)} (${formatPercent(price.tax_rate)} GST)`;

const styles = StyleSheet.create({ column: { gap: Space.S6 } });
