/*
 * Stacks the live price, a divider, a line of invitation and the action footer in one card. No
 * props come in or go on, so `LivePriceStrip` and `ActionFooter` must find the active metal
 * themselves.
 */
import { StyleSheet } from 'react-native';
import { Card } from '@/components/common/Card';
import { DashLine } from '@/components/common/text/DashLine';
import { Text, TextStyles } from '@/theme/typography';
import { LivePriceStrip } from '../parts/LivePriceStrip';
import { ActionFooter } from './ActionFooter';

/** The price of the active metal, with the invitation to buy it. */
export function PriceStrip() {
  return (
    <Card>
      <LivePriceStrip />
      <DashLine />
      <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid" style={styles.invitation}>
        Start investing with as little as ₹10
      </Text>
      <ActionFooter />
    </Card>
  );
}

const styles = StyleSheet.create({
  invitation: { textAlign: 'center' },
});
