import { StyleSheet } from 'react-native';
import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { Icon } from '@/components/common/Icon';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Touchable } from '@/components/common/Touchable';
import {
  LASTING_MESSAGES,
  UNLISTED_EQUITY_USER_STATE,
  type UserStateName,
} from '@/constants/userStates';
import { Radius } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  type: string;
  loading: boolean;
  currentUserState: UserStateName | '';
  /** Whether the last order was placed weeks ago. */
  isLongAgo?: boolean;
  assetDetails?: UnlistedEquityAsset;
  callback(state: UserStateName | ''): void;
}

/** Tells the user where their KYC or their order stands, and leads to the next step. */
export function UserStateCard({
  type,
  loading,
  currentUserState,
  isLongAgo,
  assetDetails,
  callback,
}: Props) {
  if (loading) return <SkeletonLoader width="100%" height={40} borderRadius={Radius.M} />;
  if (currentUserState === '') return null;

  const { backgroundColor, icon, iconColor, ctaColor, cta1, cta2 } =
    UNLISTED_EQUITY_USER_STATE[currentUserState];
  const isPending = currentUserState === 'PENDING';
  const days = assetDetails?.settlementDays?.value;
  const news =
    currentUserState === 'ORDER_APPROVED' && days !== undefined
      ? `Congratulations! Your order is processed, and it will reflect in ${days} working days.`
      : cta1;
  const message = (isLongAgo && LASTING_MESSAGES[currentUserState]) || news;

  return (
    <Touchable
      disabled={isPending}
      onPress={() => callback(currentUserState)}
      style={[
        styles.strip,
        { backgroundColor, borderRadius: type === 'unlistedShares' ? Radius.M : 5 },
      ]}
    >
      <Icon name={icon} size={20} color={iconColor} />
      <Text style={[styles.text, { color: ctaColor }, isPending && styles.centred]}>
        {message} {cta2 && <Text style={[styles.link, { color: ctaColor }]}>{cta2}</Text>}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 5, padding: 10 },
  text: { ...TextStyles.Paragraph.Regular['2XS'], flex: 1 },
  centred: { textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
