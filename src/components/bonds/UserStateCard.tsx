import { StyleSheet, View } from 'react-native';
import type { OfferConfig } from '@/api/bondRecords';
import type { ThirdPartyData } from '@/api/userRecords';
import { Icon } from '@/components/common/Icon';
import { ActivityIndicatorComponent } from '@/components/common/loading/ActivityIndicatorComponent';
import { Touchable } from '@/components/common/Touchable';
import { fitText } from '@/constants/metrics';
import { BOND_USER_STATE, LASTING_MESSAGES, type UserStateName } from '@/constants/userStates';
import { GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { offerCountdown } from './offerCountdown';

interface Props {
  loading: boolean;
  currentUserState: UserStateName | '';
  /** Whether the last order was placed weeks ago. */
  isLongAgo?: boolean;
  thirdPartyData?: ThirdPartyData;
  appConf?: OfferConfig;
  callback(state: UserStateName | ''): void;
}

/** The strip that tells users where their KYC or their last order of this asset stands. */
export function UserStateCard({ loading, currentUserState, ...props }: Props) {
  if (loading) {
    return (
      <View style={styles.placeholder}>
        <ActivityIndicatorComponent size="small" />
      </View>
    );
  }
  return currentUserState === '' ? null : <Strip state={currentUserState} {...props} />;
}

interface StripProps extends Omit<Props, 'loading' | 'currentUserState'> {
  state: UserStateName;
}

function Strip({ state, isLongAgo, thirdPartyData, appConf, callback }: StripProps) {
  const { icon, backgroundColor, cta1, cta2 } = BOND_USER_STATE[state];
  const isPending = state === 'PENDING';
  const message = (isLongAgo && LASTING_MESSAGES[state]) || cta1;
  const countdown =
    state === 'NEW' && offerCountdown(thirdPartyData?.signedUpOn, appConf?.upToOfferBenefit);

  return (
    <Touchable
      disabled={isPending}
      pressedOpacity={0.7}
      onPress={() => callback(state)}
      style={[styles.strip, { backgroundColor }]}
    >
      {!isPending && <Icon name={icon} size={24} color={GlobalColors.white} />}
      <Text
        defaultStyle={TEXT}
        color="static.always-white"
        style={[styles.message, isPending && styles.centred]}
      >
        {countdown || message}{' '}
        <Text defaultStyle={TEXT} color="static.always-white" style={styles.action}>
          {cta2}
        </Text>
      </Text>
    </Touchable>
  );
}

const TEXT = fitText(TextStyles.Compact.Bold.XS);
const HEIGHT = 74; // of three lines, the most that a message takes

const styles = StyleSheet.create({
  placeholder: { justifyContent: 'center', height: HEIGHT },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S6,
    minHeight: HEIGHT,
    paddingVertical: Space.S6,
    paddingHorizontal: Space.S7,
    borderRadius: Radius.L,
  },
  message: { flex: 1 },
  centred: { textAlign: 'center' },
  action: { textDecorationLine: 'underline' },
});
