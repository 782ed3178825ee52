import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { bidJournal, type UnsettledBid } from './bidJournal';
import { followBid } from './followBid';

interface Props {
  bid: UnsettledBid;
  /** Whether the page shows any bids for the issue. */
  hasTransactions: boolean;
}

/** Stands in for the steps of a bid until the result of the last one is known. */
export function LateBidNotice({ bid, hasTransactions }: Props) {
  const { theme } = useTheme();
  const follow = useEffectEvent(() => followBid(bid));
  useEffect(() => {
    void follow();
  }, []);

  return (
    <View
      role="alert"
      style={[styles.notice, { backgroundColor: Color.Fill.validation['warning-dim'][theme] }]}
    >
      {bid.isOverdue ? (
        <>
          <Text defaultStyle={TextStyles.Compact.Semibold.M}>We could not confirm your bid</Text>
          <Text defaultStyle={TextStyles.Compact.Regular.S}>
            {hasTransactions
              ? 'It may have been placed. Please check the transactions below before bidding again.'
              : 'It may have been placed, but you have no transactions for this issue so far.'}
          </Text>
          <RegularButton
            size="M"
            style="secondary"
            label="Bid again"
            onPress={() => void bidJournal.update(bid.id, { isDismissed: true })}
          />
        </>
      ) : (
        <>
          <Text defaultStyle={TextStyles.Compact.Semibold.M}>Your bid is not confirmed yet</Text>
          <Text defaultStyle={TextStyles.Compact.Regular.S}>
            It may still be under way, so you cannot place another one for now. You can leave this
            page: we will tell you the result, usually within a few minutes.
          </Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { gap: Space.S5, padding: Space.S6, borderRadius: Radius.L },
});
