/*
 * Imitates the loaded portfolio with skeleton blocks: a summary card, the tabs, and a card for one
 * metal with its heading, figures and two buttons. It reads nothing from the store, so it can be
 * drawn before any data is there. A change to the layout of the real cards needs the same change
 * here, or the page will shift when loading ends.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Tabs } from '@/components/common/tabs/Tabs';
import { Radius, Space } from '@/theme/tokens';

/**
 * Fixed codes, so that the tabs have a shape without waiting for the products.
 */
const TWO_METALS = [{ value: 'XAU' }, { value: 'XAG' }];

/** The summary, the tabs and a holding while they are loading. */
export function PortfolioPlaceholder() {
  return (
    <>
      <Card>
        <Figures />
        <Figures />
      </Card>
      <Tabs type="UnderlineTab" size="md" tabs={TWO_METALS} loading />
      <Card>
        <View style={styles.heading}>
          <SkeletonLoader width={42} height={42} borderRadius={Radius.S} />
          <SkeletonLoader width="60%" height={20} borderRadius={Radius.XS} />
        </View>
        <Figures />
        <Figures />
        <View style={styles.row}>
          <SkeletonLoader width="48%" height={48} borderRadius={Radius['2XL']} />
          <SkeletonLoader width="48%" height={48} borderRadius={Radius['2XL']} />
        </View>
      </Card>
    </>
  );
}

/**
 * One row of two figures, each a short bar for the label above a longer one for the amount.
 */
function Figures() {
  const figure = (
    <View style={styles.figure}>
      <SkeletonLoader width={80} height={12} borderRadius={Radius.XS} />
      <SkeletonLoader width={110} height={20} borderRadius={Radius.XS} />
    </View>
  );
  return (
    <View style={styles.row}>
      {figure}
      {figure}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  figure: { flex: 1, gap: Space.S4 },
});
