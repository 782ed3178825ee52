import { useNavigation } from '@react-navigation/native';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { AnalyticsService } from '@/services/AnalyticsService';
import { ASSET_HOST } from '@/settings/company';
import { TextComponent } from '@/theme/TextComponent';
import { getInitials } from '@/utils/text';
import { Avatar, initialsStyle } from '../Avatar';
import { Icon } from '../Icon';
import { SkeletonLoader } from '../loading/SkeletonLoader';
import { Picture } from '../Picture';
import { ExpertConsultantHeader } from './ExpertConsultantHeader';
import { HeaderTitleComponent } from './HeaderTitleComponent';

interface Props {
  /** "fd" shows the RBI notice instead of the "Ask an expert" button. */
  screen?: string;
  activeTab?: string;
  isHomePageLoading?: boolean;
  /** The user's KYC record. */
  thirdPartyData?: { name?: string | null } | null;
  toggleDrawer?(): void;
  /** Applied to the right-hand group. */
  style?: StyleProp<ViewStyle>;
}

/** The header of the home screen's tabs. */
export function ScreenHeaderComponent({
  screen = '',
  activeTab = '',
  isHomePageLoading = false,
  thirdPartyData,
  toggleDrawer,
  style,
}: Props) {
  if (isHomePageLoading) {
    return (
      <SkeletonLoader
        width="90%"
        height={50}
        borderRadius={8}
        marginLeft="5%"
        marginRight="5%"
        marginTop={2}
        marginBottom={16}
      />
    );
  }

  const isDeposits = screen === 'fd';
  const isHome = activeTab === 'home';
  return (
    <View
      style={[
        styles.header,
        isDeposits && styles.deposits,
        isHome && styles.home,
        activeTab === 'bonds' && styles.bonds,
      ]}
    >
      <HeaderTitleComponent activeTab={activeTab} />
      <View style={[styles.right, isDeposits && styles.wide, style]}>
        {isDeposits ? <FDLogo /> : <ExpertConsultantHeader activeTab={activeTab} />}
        {(isHome || isDeposits) && (
          <View style={styles.row}>
            <ProfileButton name={thirdPartyData?.name} />
            {toggleDrawer && (
              <Pressable role="button" aria-label="Menu" hitSlop={8} onPress={toggleDrawer}>
                <Icon name="menu" size={30} color="black" />
              </Pressable>
            )}
          </View>
        )}
      </View>
    </View>
  );
}

function FDLogo() {
  return (
    <View style={[styles.row, styles.wide]}>
      <Picture
        uri={`${ASSET_HOST}app/images/webp/fd/highlights/rbi-logo.webp`}
        style={styles.regulator}
      />
      <TextComponent style={styles.claim}>
        High-return FDs {'\n'}
        <TextComponent style={[styles.claim, styles.strong]}>Regulated by RBI</TextComponent>
      </TextComponent>
    </View>
  );
}

function ProfileButton({ name }: { name?: string | null }) {
  const navigation = useNavigation();
  const { width, height } = useWindowDimensions();
  const scale = Math.min(width / 360, height / 640);
  const initials = getInitials(name);

  const openProfile = () => {
    navigation.navigate('Profile');
    AnalyticsService.logEvent({ eventName: ANALYTICS_EVENTS.Home_Profile.eventName });
  };

  return (
    <Pressable role="button" aria-label="Profile" hitSlop={4} onPress={openProfile}>
      <Avatar size={36 * scale}>
        {initials !== '' && (
          <TextComponent style={[initialsStyle, { fontSize: 16 * scale }]}>
            {initials}
          </TextComponent>
        )}
      </Avatar>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 24,
  },
  deposits: { paddingHorizontal: 16 },
  home: { marginBottom: 8 },
  bonds: { paddingHorizontal: 0 },
  right: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    justifyContent: 'center',
    paddingVertical: 16,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  wide: { flex: 1 },
  regulator: { width: 40, height: 40, marginHorizontal: 5 },
  claim: { fontSize: 14, fontWeight: '500', color: '#636363' },
  strong: { fontWeight: '700' },
});
