import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ArrowCircle } from '@/components/common/ArrowCircle';
import { Picture } from '@/components/common/Picture';
import { Touchable } from '@/components/common/Touchable';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { AnalyticsService } from '@/services/AnalyticsService';
import { ASSET_HOST } from '@/settings/company';
import { GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { HomeSection } from './HomeSection';

export function ReferralCardHomeComponent({ isHomePageLoading }: { isHomePageLoading: boolean }) {
  const navigation = useNavigation();
  const open = () => {
    AnalyticsService.logEvent({ eventName: ANALYTICS_EVENTS.Home_Refer.eventName });
    navigation.navigate('ReferralScreen');
  };
  return (
    <HomeSection isLoading={isHomePageLoading} height={100}>
      <Touchable onPress={open} style={styles.card}>
        <View style={styles.icon}>
          <Picture
            uri={`${ASSET_HOST}app/images/webp/home/Refer&Earn_home.webp`}
            tint="white"
            style={styles.picture}
          />
        </View>
        <View style={styles.texts}>
          <Text defaultStyle={TextStyles.Title['3XS']}>Refer and earn!</Text>
          <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
            Earn upto ₹10,000 for every referral
          </Text>
        </View>
        <ArrowCircle />
      </Touchable>
    </HomeSection>
  );
}

const TINT = GlobalColors.slate;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S6,
    padding: Space.S7,
    borderWidth: 3,
    borderStyle: 'dashed',
    borderColor: TINT,
    borderRadius: Radius.XL,
    backgroundColor: `${TINT}66`,
  },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: Radius.M,
    backgroundColor: '#64748B',
  },
  picture: { width: 28, height: 28 },
  texts: { flex: 1, gap: Space.S2 },
});
