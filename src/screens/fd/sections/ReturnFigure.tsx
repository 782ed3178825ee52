/*
 * Shows the rate of a deposit or another asset with a caption below it. The figure itself comes
 * from productReturn, which takes the senior flag; this component only formats and arranges it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import type { FdProduct } from '@/api/FdService';
import { Text, TextStyles } from '@/theme/typography';
import { formatPercent } from '@/utils/figures';
import { productReturn } from './productReturn';

interface Props {
  item: FdProduct | AssetRecord;
  /** Includes the senior citizen bonus of a deposit. */
  isSenior: boolean;
  /** Replaces the usual caption. */
  caption?: string;
  style?: StyleProp<ViewStyle>;
}

/** The best rate that a product offers, in large type. */
export function ReturnFigure({ item, isSenior, caption, style }: Props) {
  // The computed caption stays inside usual because the name caption is already taken by the prop.
  // With ?? only a missing prop falls back to it, so an empty string blanks the line. If isBest is
  // set, "up to" stands above the rate.
  const { rate, isBest, ...usual } = productReturn(item, { isSenior });
  return (
    <View style={style}>
      {isBest && (
        <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
          up to
        </Text>
      )}
      <Text defaultStyle={TextStyles.Paragraph.Bold['2XL']} style={styles.rate}>
        {formatPercent(rate)}
      </Text>
      <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
        {caption ?? usual.caption}
      </Text>
    </View>
  );
}

/**
 * Tabular figures are equally wide, so the number does not shift sideways when the rate changes.
 */
const styles = StyleSheet.create({ rate: { lineHeight: 30, fontVariant: ['tabular-nums'] } });
