import { useState, useSyncExternalStore } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { ClosableSheet } from '@/components/common/sheets/ClosableSheet';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatRupees } from '@/utils/money';
import { BeneficiaryTable } from '../BeneficiaryTable';
import { shareOrders } from '../orders/shareOrders';
import { findAccount } from '../orders/standing';

const TITLE = 'Bank transfer details';

/** Shows the account to pay to again, while the host awaits the money. */
export function TransferDetails({ order }: { order: UnlistedTransaction }) {
  const records = useSyncExternalStore(shareOrders.onChange, shareOrders.list);
  const account = findAccount(order, records);
  // Undefined until first opened, so that a long list doesn't mount a sheet for every card.
  const [isOpen, setIsOpen] = useState<boolean>();
  if (!account) return null;

  const close = () => setIsOpen(false);
  return (
    <>
      <RegularButton size="S" style="secondary" label={TITLE} onPress={() => setIsOpen(true)} />
      {isOpen !== undefined && (
        <ClosableSheet isOpen={isOpen} label={TITLE} onClose={close} onBack={close}>
          <ScrollView contentContainerStyle={styles.content}>
            <Text role="heading" defaultStyle={TextStyles.Title['2XS']}>
              {TITLE}
            </Text>
            <Text defaultStyle={TextStyles.Paragraph.Regular.S}>
              Please transfer {formatRupees(order.amountBreakup?.userAmount)} to this account by
              NEFT or RTGS. If you have done so already, there is nothing more to do.
            </Text>
            <BeneficiaryTable {...account} />
          </ScrollView>
        </ClosableSheet>
      )}
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: Space.S6, paddingHorizontal: Space.S7 } });
