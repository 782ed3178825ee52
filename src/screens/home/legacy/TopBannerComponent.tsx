/*
 * Offers a return on the first investment to users whose waitlist rank is low enough. It needs two
 * replies, the user's rank and the yield of a reference bond, and shows a spinner until both
 * requests have finished. If a value is missing or the rank is too high, it draws nothing.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { BondsService } from '@/api/BondsService';
import { WaitlistService } from '@/api/WaitlistService';
import { ActivityIndicatorComponent } from '@/components/common/loading/ActivityIndicatorComponent';
import { LinkText } from '@/components/common/text/LinkText';
import { TERMS_AND_CONDITIONS } from '@/constants/helpLinks';
import { useRequest } from '@/hooks/useRequest';
import { requireSuccess } from '@/http/requireSuccess';
import { REFERENCE_BOND } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { Text, TextStyles } from '@/theme/typography';

/**
 * Inclusive: rank 50,000 still gets the offer, 50,001 does not.
 */
const LAST_ELIGIBLE_RANK = 50_000;

/**
 * A reply without data gives undefined, which hides the banner further down.
 */
const fetchRank = async () => (await requireSuccess(WaitlistService.getRank())).data?.rank;

/**
 * Asks for the price of one unit, but only the yield in the reply is used.
 */
async function fetchYield() {
  const product = REFERENCE_BOND;
  const request = BondsService.getBondPrice({ product, params: { product, units: 1 } });
  return (await requireSuccess(request)).data?.ytm;
}

/** The first-investment offer for users who joined the waitlist early. */
export function TopBannerComponent() {
  const navigation = useNavigation();
  // Neither request needs the other's result. Both fetchers are defined outside the component, so
  // each render passes the same functions.
  const { data: rank, isLoading: isRankLoading } = useRequest(fetchRank);
  const { data: ytm, isLoading: isYieldLoading } = useRequest(fetchYield);

  // Has to come before the next check, which would otherwise take values still on their way for
  // missing ones.
  if (isRankLoading || isYieldLoading) return <ActivityIndicatorComponent size="small" />;
  // Also turns away a yield or a rank of zero, so the text can't promise 0%.
  if (!ytm || !rank || rank > LAST_ELIGIBLE_RANK) return null;

  const openTerms = () =>
    navigation.navigate('MarketingWebViewScreen', {
      title: 'Terms & Conditions',
      uri: TERMS_AND_CONDITIONS,
    });

  return (
    <View style={styles.strip}>
      <Text style={styles.text}>
        {`Congratulations! You are eligible to get ${ytm}% p.a. returns on your first investment. `}
        <LinkText style={styles.text} onPress={openTerms}>
          T&C apply.
        </LinkText>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { padding: 10, borderRadius: 5, backgroundColor: legacyColors.secondary },
  text: { ...TextStyles.Compact.Semibold.XS, color: 'white' },
});
