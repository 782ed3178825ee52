import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { ClosableSheet } from '@/components/common/sheets/ClosableSheet';
import { useAction } from '@/hooks/useAction';
import { useIsMounted } from '@/hooks/useIsMounted';
import { errorMessage } from '@/http/HttpError';
import { showAlert } from '@/platform/alert';
import { askBeforeTransfer } from '@/services/payments/beforeAnother';
import type { TransferAccount } from '@/services/payments/payment';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatRupees } from '@/utils/money';
import { BeneficiaryTable } from '../BeneficiaryTable';
import { shareOrders } from '../orders/shareOrders';
import { findRecord } from '../orders/standing';

const TITLE = 'Bank transfer details';

interface Props {
  orderId?: string;
  /** In rupees, as the order is listed. */
  amount?: number;
  /** Absent if only another phone knows it. */
  account?: TransferAccount;
  /** Has the host name the account. Rejects with what to tell the user. */
  findAccount?(): Promise<void>;
}

/**
 * Shows the account to pay to again, while the host awaits the money, unless the order may just have been
 * paid online.
 */
export function TransferDetails({ orderId, amount: listed, account, findAccount }: Props) {
  const { amount = listed, ...receiver } = account ?? {};
  const isMounted = useIsMounted();
  // Undefined until first opened, so that a long list doesn't mount a sheet for every card.
  const [isOpen, setIsOpen] = useState<boolean>();
  const close = () => setIsOpen(false);
  function tellFailure(error: unknown) {
    if (isMounted.current) showAlert(TITLE, errorMessage(error));
  }
  const openSheet = async () => {
    if (!account) await findAccount?.();
    const record = findRecord(shareOrders.list(), orderId);
    if (!record || (await askBeforeTransfer(shareOrders, record))) setIsOpen(true);
  };
  const [open, isOpening] = useAction(openSheet, { onError: tellFailure });
  return (
    <>
      <RegularButton
        size="S"
        style="secondary"
        label={TITLE}
        showActivityIndicator={isOpening && !account}
        onPress={open}
      />
      {isOpen !== undefined && (
        <ClosableSheet isOpen={isOpen} label={TITLE} onClose={close} onBack={close}>
          <ScrollView contentContainerStyle={styles.content}>
            <Text role="heading" defaultStyle={TextStyles.Title['2XS']}>
              {TITLE}
            </Text>
            <Text defaultStyle={TextStyles.Paragraph.Regular.S}>
              Please transfer {formatRupees(amount)} to this account by NEFT or RTGS. If you have
              done so already, there is nothing more to do.
            </Text>
            <BeneficiaryTable {...receiver} />
          </ScrollView>
        </ClosableSheet>
      )}
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: Space.S6, paddingHorizontal: Space.S7 } });
