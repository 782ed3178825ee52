/*
 * Fills the Refer tab with an introduction and the explanation of how referring works.
 * `isApproved` decides what the introduction says: approved users read about the programme and get
 * a link to the dashboard, others get an invitation text without that link. Opening the dashboard
 * is left to the caller through `showDashboard`.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { LinkText } from '@/components/common/text/LinkText';
import { ASSET_HOST } from '@/settings/company';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { HowItWorks } from './HowItWorks';
import { TitledText } from './TitledText';

interface Props {
  isApproved: boolean;
  showDashboard(): void;
}

/** The Refer tab. */
export const ReferSection = (props: Props) => (
  <>
    <RefernAndEarn {...props} />
    <HowItWorks />
  </>
);

/**
 * The keys match the props of `TitledText`, because the object is spread into it. The line breaks
 * are part of the text and go through `fitLineBreaks` there.
 */
const PROGRAMME = {
  title: 'Referral Program',
  text: 'Introducing our exciting referral Program - your\nopportunity to earn rewards while sharing the\nlove with friends and family!',
};
/**
 * Shown to users who are not approved.
 */
const INVITATION = {
  title: 'Earn up to ₹10,000 for every\nreferral',
  text: 'Invite your friends to Parvel Money today!',
};

function RefernAndEarn({ isApproved, showDashboard }: Props) {
  const navigation = useNavigation();
  return (
    <View style={styles.intro}>
      <TitledText {...(isApproved ? PROGRAMME : INVITATION)} />
      <Picture uri={`${ASSET_HOST}app/images/refer/Refer-Image-banner.png`} style={styles.banner} />
      <Text defaultStyle={TextStyles.Paragraph.Regular.S} style={styles.centred}>
        Learn about our{' '}
        <LinkText onPress={() => navigation.navigate('TnCScreen')}>Referral policy</LinkText>
      </Text>
      {isApproved && (
        <LinkText
          defaultStyle={TextStyles.Paragraph.Medium.S}
          onPress={showDashboard}
          style={styles.dashboard}
        >
          View referral dashboard
        </LinkText>
      )}
    </View>
  );
}

/**
 * For the dashboard link, margin and padding have to use the same token. They cancel out, so the
 * link takes no more room in the layout than its text.
 */
const styles = StyleSheet.create({
  intro: { alignItems: 'center', gap: Space.S6 },
  centred: { textAlign: 'center' },
  banner: { width: '100%', height: 300 },
  // The padding enlarges the touch area into the gaps around it.
  dashboard: { marginVertical: -Space.S6, paddingVertical: Space.S6 },
});
