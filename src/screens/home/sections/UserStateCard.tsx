import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Picture } from '@/components/common/Picture';
import { type TabName, toTabName } from '@/constants/tabNames';
import { NavigationService } from '@/platform/navigation';
import { AnalyticsService } from '@/services/AnalyticsService';
import { ASSET_HOST } from '@/settings/company';
import { useAppSelector } from '@/store/store';
import { selectNextStep } from '@/store/userKYC/userKYC';
import { FontSize, FontWeight, GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  setActiveTab(segment: TabName): void;
  backgroundColor?: string;
  isHomePageLoading: boolean;
}

const ORANGE = GlobalColors['brand-orange'][500];
const PATTERN = `${ASSET_HOST}app/images/webp/home/UserState_Card_Pattern_Circles.webp`;

/** The user's next step. Both its text and its target come from the server. */
export function UserStateCard({
  setActiveTab,
  backgroundColor = ORANGE,
  isHomePageLoading,
}: Props) {
  const navigation = useNavigation();
  const route = useRoute();
  const { msg, action } = useAppSelector(selectNextStep);
  if (!msg) return null;
  if (isHomePageLoading) {
    return (
      <SkeletonLoader
        width="97%"
        height={60}
        marginLeft="1.5%"
        marginBottom={Space.S7}
        borderRadius={Radius.M}
      />
    );
  }

  const [title, subtitle] = msg.split('\n');
  const { screen, params } = action?.app ?? {};

  const open = (name: string) => {
    AnalyticsService.logEvent({ eventName: 'App_HomeUserStateCard', eventData: action?.app });
    if (!navigation.isFocused() || route.name !== name) NavigationService.navigate(name, params);
    else if (name === 'HomeScreen') setActiveTab(toTabName(String(params?.segment || 'home')));
    else navigation.dispatch(StackActions.replace(name, params));
  };

  const style = [styles.card, { backgroundColor }];
  const content = (
    <>
      <Picture uri={PATTERN} style={styles.pattern} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text defaultStyle={TextStyles.Paragraph.Regular.S} style={styles.subtitle}>
          {subtitle || ' '}
        </Text>
      </View>
    </>
  );
  if (!screen) return <View style={style}>{content}</View>;
  return (
    <Pressable role="button" onPress={() => open(screen)} style={style}>
      {content}
      <View style={styles.arrow}>
        <Icon name="ion:arrow-forward-sharp" size={16} color={backgroundColor} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S6,
    marginBottom: Space.S7,
    padding: Space.S9,
    paddingRight: 15,
    borderRadius: Radius.XL,
    overflow: 'hidden',
  },
  pattern: { position: 'absolute', top: -25, right: -100, width: 500, height: 230 },
  texts: { flex: 1, gap: 3 },
  title: { fontSize: FontSize.M, fontWeight: FontWeight.Semibold, color: GlobalColors.white },
  subtitle: { color: GlobalColors.white },
  arrow: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: Radius.ROUND,
    backgroundColor: GlobalColors.white,
  },
});
