import { StyleSheet, View } from 'react-native';
import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Picture } from '@/components/common/Picture';
import { liveShares } from '@/components/unlistedEquity/liveShares';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { ASSET_HOST } from '@/settings/company';
import { useAppSelector } from '@/store/store';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { AssetGrid } from './AssetGrid';
import { HomeSection } from './HomeSection';
import { SectionHeading } from './SectionHeading';
import { USAssetDetailsCard } from './USAssetDetailsCard';

interface ButtonProps {
  setBottomTab(segment: 'unlistedEquities'): void;
}

interface Props extends ButtonProps {
  unlistedEquityList?: readonly UnlistedEquityAsset[];
  userType: string;
  isHomePageLoading: boolean;
}

const CLAIMS = ['Start investing with just 1 share', 'Zero commissions, no hidden fees'];

export function USHomePageListing({
  unlistedEquityList = [],
  userType,
  setBottomTab,
  isHomePageLoading,
}: Props) {
  const hasNextStep = useAppSelector(({ userKYC: { currentUserState } }) =>
    Boolean(currentUserState.state && currentUserState.msg),
  );
  const shares = liveShares(unlistedEquityList, 4);

  return (
    <HomeSection
      isLoading={isHomePageLoading}
      height={400}
      style={userType === 'stocks' && { marginTop: hasNextStep ? Space.S8 : 0 }}
    >
      <SectionHeading title="Unlisted Shares" claims={CLAIMS} />
      <AssetGrid>
        {shares.map((share, index) => (
          <USAssetDetailsCard key={share.ISIN ?? index} data={share} />
        ))}
        <USHomePageButtonComponent setBottomTab={setBottomTab} />
      </AssetGrid>
    </HomeSection>
  );
}

export function USHomePageButtonComponent({ setBottomTab }: ButtonProps) {
  const { theme } = useTheme();
  return (
    <View style={[styles.box, { borderColor: Color.Stroke.default[theme] }]}>
      <Picture uri={`${ASSET_HOST}app/images/webp/home/UnlistedCollab.webp`} style={styles.logos} />
      <RegularButton
        size="M"
        width="100%"
        label="View all unlisted shares"
        eventName={ANALYTICS_EVENTS.Home_Viewall_US.eventName}
        onPress={() => setBottomTab('unlistedEquities')}
      />
      <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid">
        Trusted by{' '}
        <Text defaultStyle={TextStyles.Compact.Semibold.S} color="mid">
          2.5 lakh+
        </Text>{' '}
        users
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: Space.S7,
    width: '100%',
    padding: Space.S7,
    borderWidth: 1,
    borderRadius: Radius.L,
  },
  logos: { width: '100%', height: 40 },
});
