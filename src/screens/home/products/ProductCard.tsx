/*
 * Draws one product tile: a round picture, the title and, for some product types, an arrow, with
 * an optional badge on the top border. It keeps no state; a press hands the whole item back to the
 * parent. Sizes in the tile's column are multiplied by `scaleFactor`, while the badge and the gap
 * stay fixed.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import type { ProductTile } from '@/store/appData';
import { TextComponent } from '@/theme/TextComponent';

/**
 * `onCardPress` receives the item, so one handler can serve all tiles.
 */
interface Props {
  item: ProductTile;
  scaleFactor: number;
  onCardPress(item: ProductTile): void;
}

/** Bonds are traded on the sister platform. */
const EXTERNAL_PRODUCTS = ['bonds', 'mld'];

export function ProductCard({ item, scaleFactor, onCardPress }: Props) {
  // The defaults let a tile without a title or type render: `replaceAll` needs a string, and an
  // empty type matches no external product.
  const { icon, title = '', isNew, productType = '' } = item;
  // Its margins cancel out its height, so that pictures and titles are level in all tiles.
  const arrowSize = 14 * scaleFactor;
  // Shared by the circle and the picture, so that the picture fills the circle that clips it. At a
  // scale of 1.5 both are 63 wide and high.
  const picture = { width: 42 * scaleFactor, height: 42 * scaleFactor };
  return (
    <Touchable
      aria-label={title.replaceAll('\n', ' ')}
      onPress={() => onCardPress(item)}
      style={[styles.tile, { height: 125 * scaleFactor }]}
    >
      {isNew === true && (
        <View style={styles.badge}>
          <TextComponent style={styles.new}>NEW!</TextComponent>
        </View>
      )}
      <View style={[styles.circle, picture]}>
        <Picture uri={icon} style={picture} />
      </View>
      <TextComponent
        style={[styles.title, { fontSize: 12 * scaleFactor, lineHeight: 16 * scaleFactor }]}
      >
        {title}
      </TextComponent>
      {EXTERNAL_PRODUCTS.includes(productType) && (
        <View style={{ marginTop: -GAP, marginBottom: -arrowSize }}>
          <Svg icon="arrow-up-right" size={arrowSize} />
        </View>
      )}
    </Touchable>
  );
}

/**
 * Used both as the column gap and as the arrow's negative top margin, so the two must stay equal.
 * At scale 1 the arrow adds 8 - 8 + 14 - 14 = 0 to the height of the column.
 */
const GAP = 8;

/**
 * Four tiles take 94% of the row, which leaves 6% for the gaps between them. The badge is
 * positioned absolutely, so it doesn't push the picture down.
 */
const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: GAP,
    width: '23.5%',
    borderWidth: 1,
    borderColor: '#E0E0E0',
    borderRadius: 16,
    backgroundColor: 'white',
  },
  badge: {
    position: 'absolute',
    top: -9,
    alignItems: 'center',
    justifyContent: 'center',
    width: 35,
    height: 16,
    borderRadius: 4,
    backgroundColor: '#FFD84D',
  },
  new: { fontSize: 10, lineHeight: 12, fontWeight: '700', color: 'black' },
  circle: { borderRadius: 100, overflow: 'hidden' },
  title: { textAlign: 'center', color: 'black' },
});
