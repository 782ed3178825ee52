/*
 * Draws a promotional card for deposits or for bonds. `type` does two jobs: it selects one of two
 * layouts, and it goes unchanged to `setBottomTab` when the card is pressed. The rates shown are
 * fixed texts and don't follow the product lists.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Picture } from '@/components/common/Picture';
import { Touchable } from '@/components/common/Touchable';
import type { TabName } from '@/constants/tabNames';
import { ASSET_HOST } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  /**
   * Both values must also be names of tabs, since `open` passes this straight on.
   */
  type: 'fd' | 'bonds';
  setBottomTab(segment: TabName): void;
}

/** Promotes fixed deposits or bonds, and opens their tab. */
export function FdCardComponent({ type, setBottomTab }: Props) {
  const open = () => setBottomTab(type);

  if (type === 'fd') {
    // `fdCard` comes second in the array, so its background replaces the white of `card`.
    return (
      <Touchable onPress={open} style={[styles.card, styles.fdCard]}>
        <View>
          <Text style={styles.product}>Invest in Fixed Deposits</Text>
          <Text style={styles.rate}>Earn up to 9.20% p.a.</Text>
        </View>
        <CallToAction label="Explore FDs" />
      </Touchable>
    );
  }

  // Reached for "bonds", the only other value that the type allows.
  return (
    <Touchable onPress={open} style={styles.card}>
      <View style={styles.bondsOffer}>
        <View>
          <Text style={styles.product}>
            Bonds <Text style={styles.rate}>10-12% p.a.</Text>
          </Text>
          <Text style={styles.returns}>Fixed Returns</Text>
        </View>
        <CallToAction label="View More" />
      </View>
      <Picture uri={`${ASSET_HOST}app/images/webp/home/bonds-card.webp`} style={styles.picture} />
    </Touchable>
  );
}

/** Only looks like a button: the card around it takes the press. */
function CallToAction({ label }: { label: string }) {
  // A plain `View` without a press handler, so a touch on it reaches the surrounding `Touchable`.
  // Giving it a handler of its own would keep presses on the label from opening the tab through
  // the card.
  return (
    <View style={styles.button}>
      <Text defaultStyle={TextStyles.Compact.Semibold.XS} style={styles.buttonLabel}>
        {label}
      </Text>
      <Icon name="ion:arrow-forward-sharp" size={14} color={legacyColors.secondary} />
    </View>
  );
}

/**
 * Wrapping lets the deposit card's button drop below its text on a narrow screen. In the bonds
 * card, `bondsOffer` takes the width that the 120-wide picture leaves over.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderColor: 'lightgrey',
    borderRadius: 10,
    backgroundColor: 'white',
  },
  fdCard: { flexWrap: 'wrap', backgroundColor: legacyColors.secondaryLight },
  bondsOffer: { flex: 1, alignItems: 'flex-start', gap: 12 },
  product: { fontSize: 15, fontWeight: '600', color: legacyColors.secondary },
  rate: { fontSize: 16, fontWeight: '600', color: legacyColors.primary },
  returns: { fontSize: 18, color: legacyColors.primary },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    padding: 8,
    borderWidth: 1,
    borderColor: legacyColors.secondary,
    borderRadius: 6,
  },
  buttonLabel: { color: legacyColors.secondary },
  picture: { width: 120, height: 120 },
});
