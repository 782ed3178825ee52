/*
 * Closes the page with a block in the colours of one metal: its logo, a heading and the action
 * footer.
 */
import { StyleSheet, View } from 'react-native';
import { metalOf } from '@/components/bullions/metals';
import { Picture } from '@/components/common/Picture';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { ActionFooter } from './ActionFooter';

/** A last invitation, across the whole width of the page. */
export function SavingsFooter({ productCode }: { productCode: string }) {
  const { background, logo } = metalOf(productCode);
  return (
    <View style={[styles.block, { backgroundColor: background }]}>
      <Picture uri={logo} style={styles.logo} />
      <Text role="heading" defaultStyle={TextStyles.Title.XS} style={styles.title}>
        Make a solid savings
      </Text>
      <ActionFooter />
    </View>
  );
}

/**
 * The negative margin widens the block by `Space.S7` on both sides, which cancels a parent's
 * padding of that size. The equal `paddingHorizontal` moves the content back in by the same
 * amount.
 */
const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: Space.S7,
    marginHorizontal: -Space.S7,
    paddingVertical: Space.S11,
    paddingHorizontal: Space.S7,
  },
  logo: { width: 83, height: 83 },
  title: { textAlign: 'center' },
});
