/*
 * Offers to start a SIP, with a picture that belongs to the given metal. The KYC status in the
 * store decides whether the button can be pressed. When it can't, the card still appears, with
 * 'Coming Soon' on the button.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Card } from '@/components/common/Card';
import { Picture } from '@/components/common/Picture';
import { useAppSelector } from '@/store/store';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { metalOf } from '../metals';

/** Invites a user who holds a metal to start a SIP in it. */
export function StartSIPCard({ productCode }: { productCode: string }) {
  const navigation = useNavigation();
  // Compared strictly with true, so a status that lacks the flag, as it may before it has loaded,
  // keeps the button disabled. The selector returns a plain boolean, and other changes to the
  // status therefore redraw nothing.
  const isEnabled = useAppSelector(
    ({ bullions }) => bullions.kycStatus.is_subscription_enabled === true,
  );
  return (
    <Card>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text role="heading" defaultStyle={TextStyles.Title['2XS']}>
            Start a SIP
          </Text>
          <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="mid">
            Start investing with as little as ₹10
          </Text>
        </View>
        <Picture uri={metalOf(productCode).sipImage} style={styles.image} />
      </View>
      <RegularButton
        size="M"
        style="secondary"
        label="Start SIP"
        disabled={!isEnabled}
        tag={isEnabled ? '' : 'Coming Soon'}
        onPress={() => navigation.navigate('BullionsSIPInvestmentScreen')}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S7 },
  texts: { flex: 1, gap: Space.S3 },
  image: { width: 77, height: 98 },
});
