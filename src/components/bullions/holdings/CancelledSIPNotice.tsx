/*
 * Shows a banner saying that a SIP has ended, with a cross that archives it. Archiving asks the
 * service first, and a reply that `isDone` accepts leads to noting the id and fetching the active
 * subscriptions again. The component keeps no flag of its own for being dismissed: it stays until
 * its parent stops rendering it.
 */
import { StyleSheet, View } from 'react-native';
import { BullionsService } from '@/api/BullionsService';
import type { BullionSubscription } from '@/api/bullionRecords';
import { Svg } from '@/components/common/Svg';
import { useAction } from '@/hooks/useAction';
import { getActiveBullionSubscriptions } from '@/store/bullions/holdings';
import { useAppDispatch } from '@/store/store';
import { formatAmount } from '@/theme/formatAmount';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatDate } from '@/utils/dates';
import { capitalize } from '@/utils/text';
import { isDone } from '../isDone';
import { noteArchived } from '../sips/sipList';

/** Tells that a SIP has ended, until the user dismisses it. */
export function CancelledSIPNotice({ sip }: { sip: BullionSubscription }) {
  const { theme } = useTheme();
  const dispatch = useAppDispatch();
  const { subscription_id: subscriptionId, plan_name: plan, amount, start_date, status } = sip;

  async function archive() {
    const request = BullionsService.updateSubscription({ action: 'archive', subscriptionId });
    // A refused change stops here, so the SIP is neither noted as archived nor fetched again.
    if (!isDone((await request).data)) return;
    // Noted before the reload, so that the id is already on record when the new list arrives.
    noteArchived(subscriptionId);
    await dispatch(getActiveBullionSubscriptions());
  }
  const [dismiss] = useAction(archive, { onError: () => {} });

  // The date arrives with the day first: '05-03-2024' reads as '5th March 2024'.
  const startedOn = formatDate(start_date, 'DD-MM-YYYY', 'Do MMMM YYYY');
  // Used in the sentence and in the label of the cross, so a screen reader can tell several
  // notices apart.
  const name = `${capitalize(plan)} SIP of ${formatAmount(amount).value}`;
  return (
    <View style={[styles.notice, { backgroundColor: Color.Fill.validation['error-dim'][theme] }]}>
      <Text
        defaultStyle={TextStyles.Paragraph.Regular.S}
        color="validation.error"
        style={styles.text}
      >
        {`Your ${name}, started on ${startedOn}, has been ${status}.`}
      </Text>
      <Svg
        icon="x-close"
        size={20}
        stroke={Color.Icon.validation.error[theme]}
        aria-label={`Dismiss the notice about your ${name}`}
        onPress={dismiss}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', gap: Space.S6, padding: Space.S6, borderRadius: Radius.M },
  text: { flex: 1 },
});
