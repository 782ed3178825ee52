import { StyleSheet, View } from 'react-native';
import type { BullionPayoutAccount, PartnerId } from '@/api/bullionRecords';
import { Picture } from '@/components/common/Picture';
import { FailedView, LoadingView } from '@/components/common/StateViews';
import { Radio } from '@/components/common/selection/Radio';
import { Touchable } from '@/components/common/Touchable';
import { DashLine } from '@/components/common/text/DashLine';
import { useRequest } from '@/hooks/useRequest';
import { getPaymentIds } from '@/store/bullions/payoutAccounts';
import { store, useAppSelector } from '@/store/store';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  /** Without one, there are no accounts. */
  chosen?: BullionPayoutAccount;
  isLocked: boolean;
  onChoose(referenceId: PartnerId): void;
}

const loadAccounts = () => store.dispatch(getPaymentIds());

/** The accounts that can receive the proceeds of a sale, by payment mode. */
export function PaymentOptionsCard({ chosen, isLocked, onChoose }: Props) {
  const { theme } = useTheme();
  const paymentIds = useAppSelector(({ bullions }) => bullions.paymentIds);
  const { isLoading, reload } = useRequest(loadAccounts);

  if (!chosen) {
    return isLoading ? (
      <View style={styles.loading}>
        <LoadingView />
      </View>
    ) : (
      <FailedView
        title="Unable to find your UPI id"
        message="Your sell amount needs an account to be credited to. Please try again, or contact us if you have never paid by UPI."
        onRetry={reload}
      />
    );
  }
  return (
    <View role="radiogroup" aria-label="Account for your sell amount" style={styles.groups}>
      {Object.entries(paymentIds).map(([paymentMode, accounts = []]) => (
        <View
          key={paymentMode}
          style={
            accounts.length > 0 && [styles.group, { borderColor: Color.Stroke.default[theme] }]
          }
        >
          {accounts.map(({ upi_id, refrence_id, image_url }, index) => (
            <View key={refrence_id}>
              {index > 0 && <DashLine containerStyle={styles.line} />}
              <Touchable
                role="radio"
                aria-checked={refrence_id === chosen.refrence_id}
                disabled={isLocked}
                onPress={() => onChoose(refrence_id)}
                style={styles.row}
              >
                {image_url && <Picture uri={image_url} style={styles.logo} />}
                <Text defaultStyle={TextStyles.Paragraph.Regular.M} style={styles.id}>
                  {upi_id}
                </Text>
                <Radio status={refrence_id === chosen.refrence_id ? 'active' : 'inactive'} />
              </Touchable>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as two accounts, so that the button below hardly moves.
  loading: { height: 164 },
  groups: { gap: Space.S7 },
  group: { borderWidth: 1, borderRadius: Radius.XL },
  line: { flex: 0, alignSelf: 'center', width: '95%' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S6, padding: Space.S7 },
  logo: { width: 48, height: 48 },
  id: { flex: 1 },
});
