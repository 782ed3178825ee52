import { StyleSheet, View } from 'react-native';
import type { Reward } from '@/api/ReferralService';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { HowItWorks } from './HowItWorks';
import { PopularProducts, type PopularShares } from './PopularProducts';
import { Rewards } from './Rewards';

interface Props {
  isApproved: boolean;
  rewards: readonly Reward[];
  popular: PopularShares;
}

/** The Rewards tab. */
export function RewardsSection({ isApproved, rewards, popular }: Props) {
  return (
    <>
      {isApproved && rewards.length > 0 && <Rewards rewards={rewards} />}
      {isApproved && rewards.length === 0 && <RewardNoKyc />}
      {!isApproved && <NoKycUser />}
      <PopularProducts {...popular} />
      <HowItWorks />
    </>
  );
}

const RewardNoKyc = () => (
  <Message
    title="You are ready to invest"
    text={
      'Thank you for completing your KYC.\nBuy Unlisted Shares and earn ₹200 cashback\n+0.25% discount on 1st transaction'
    }
  />
);

const NoKycUser = () => (
  <Message
    title="Complete your KYC!"
    text={'Buy Unlisted shares and earn ₹200 cashback +\n0.25% discount on 1st transaction.'}
  />
);

const Message = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.message}>
    <Text role="heading" defaultStyle={TextStyles.Title.XS} style={styles.centred}>
      {title}
    </Text>
    <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="mid" style={styles.centred}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  message: { gap: Space.S5 },
  centred: { textAlign: 'center' },
});
