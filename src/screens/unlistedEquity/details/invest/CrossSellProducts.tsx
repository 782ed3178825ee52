import { StyleSheet, View } from 'react-native';
import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { Icon } from '@/components/common/Icon';
import { Carousel } from '@/components/common/media/Carousel';
import { Touchable } from '@/components/common/Touchable';
import { legacyColors } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  products: UnlistedEquityAsset['crossSellProducts'];
  /** Called with the code of the product whose slide was pressed. */
  onSelect(productCode: string): void;
}

/** Related shares and baskets, at the top of the invest box. */
export function CrossSellProducts({ products, onSelect }: Props) {
  const { theme } = useTheme();
  if (!products?.length) return null;

  return (
    // The fill and the corners stay in place while the slides move over them.
    <View style={[styles.strip, { backgroundColor: Color.Fill.secondary[theme] }]}>
      <Carousel
        aria-label="Related products"
        items={products}
        height={65}
        loops
        period={3500}
        dots={{
          size: 5,
          bottom: 5,
          color: Color.Icon.dim[theme],
          currentColor: legacyColors.secondary,
        }}
        renderItem={({ title, description, product = '' }) => (
          <CrossSellProductItem
            title={title}
            description={description}
            productCode={product}
            onSelect={onSelect}
          />
        )}
      />
    </View>
  );
}

interface ItemProps extends Pick<Props, 'onSelect'> {
  title?: string;
  description?: string;
  productCode: string;
}

function CrossSellProductItem({ title, description, productCode, onSelect }: ItemProps) {
  const { theme } = useTheme();
  return (
    <Touchable
      aria-label={title || description ? undefined : productCode}
      onPress={() => onSelect(productCode)}
      style={styles.item}
    >
      <View style={styles.texts}>
        <Text defaultStyle={TextStyles.Compact.Semibold.S} numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid" numberOfLines={1}>
          {description}
        </Text>
      </View>
      <Icon name="chevron-right" size={24} color={Color.Icon.mid[theme]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  strip: { borderTopLeftRadius: Radius.XL, borderTopRightRadius: Radius.XL, overflow: 'hidden' },
  item: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S5,
    paddingHorizontal: Space.S7,
    paddingBottom: Space.S4, // for the dots
  },
  texts: { flex: 1 },
  title: { fontSize: 13 },
});
