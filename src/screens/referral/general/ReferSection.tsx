import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Picture } from '@/components/common/Picture';
import { LinkText } from '@/components/common/text/LinkText';
import { ASSET_HOST } from '@/settings/company';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { HowItWorks } from './HowItWorks';

interface Props {
  isApproved: boolean;
  isLoading: boolean;
  showDashboard(): void;
}

/** The Refer tab. */
export function ReferSection({ isLoading, ...props }: Props) {
  if (isLoading) {
    return (
      <View style={styles.loading}>
        {[150, 300, 400].map((height) => (
          <SkeletonLoader key={height} width="100%" height={height} borderRadius={Radius.M} />
        ))}
      </View>
    );
  }
  return (
    <>
      <RefernAndEarn {...props} />
      <HowItWorks />
    </>
  );
}

const PROGRAMME = {
  title: 'Referral Program',
  subtitle:
    'Introducing our exciting referral Program - your\nopportunity to earn rewards while sharing the\nlove with friends and family!',
};
const INVITATION = {
  title: 'Earn up to ₹10,000 for every\nreferral',
  subtitle: 'Invite your friends to Parvel Money today!',
};

function RefernAndEarn({ isApproved, showDashboard }: Omit<Props, 'isLoading'>) {
  const navigation = useNavigation();
  const { title, subtitle } = isApproved ? PROGRAMME : INVITATION;
  return (
    <View style={styles.intro}>
      <Text role="heading" defaultStyle={TextStyles.Title.XS} style={styles.centred}>
        {title}
      </Text>
      <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="mid" style={styles.centred}>
        {subtitle}
      </Text>
      <Picture uri={`${ASSET_HOST}app/images/refer/Refer-Image-banner.png`} style={styles.banner} />
      <Text defaultStyle={TextStyles.Paragraph.Regular.S} style={styles.centred}>
        Learn about our{' '}
        <LinkText onPress={() => navigation.navigate('TnCScreen')}>Referral policy</LinkText>
      </Text>
      {isApproved && (
        <LinkText defaultStyle={TextStyles.Paragraph.Medium.S} onPress={showDashboard}>
          View referral dashboard
        </LinkText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { gap: Space.S7 },
  intro: { alignItems: 'center', gap: Space.S6 },
  centred: { textAlign: 'center' },
  banner: { width: '100%', height: 300 },
});
