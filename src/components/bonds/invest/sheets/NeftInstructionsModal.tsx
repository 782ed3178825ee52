/*
 * Shows the company's collection account and the steps of a bank transfer in a closable sheet,
 * either before an order is confirmed or as a reminder afterwards. The account rows are built
 * once, when the module loads, while the amount comes from the parent and is held during the slide
 * out. The sheet neither pays nor hides itself: the button and the close icon just call back, and
 * the parent then changes isOpen.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { AccountTable } from '@/components/common/payment/AccountTable';
import { ClosableSheet } from '@/components/common/sheets/ClosableSheet';
import { LinkText } from '@/components/common/text/LinkText';
import { useLastShown } from '@/hooks/useShowing';
import { openUrl } from '@/platform/links';
import { COLLECTION_ACCOUNT, SUPPORT_EMAIL } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { FontSize, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatRupees } from '@/utils/money';
import { PayButton } from './PayButton';

const TITLE = 'Instructions for NEFT/RTGS Details';
/** Names the sheet and its button once the order is placed, as for shares. */
export const REMINDER_TITLE = 'Bank transfer details';

const { accountNumber, beneficiaryName, ifsc, branch, bankName } = COLLECTION_ACCOUNT;
/**
 * The displayed number has a suffix, so copyText carries the bare account number. With an empty
 * number, `&&` leaves the value empty instead of showing the suffix alone.
 */
const BENEFICIARY = [
  {
    label: 'Beneficiary Account\nNumber',
    value: accountNumber && `${accountNumber} (Current)`,
    copyName: 'account number',
    copyText: accountNumber,
  },
  { label: 'Beneficiary Name', value: beneficiaryName },
  { label: 'IFSC', value: ifsc, copyName: 'IFSC' },
  { label: 'Branch Details', value: branch },
  { label: 'Bank Name', value: bankName.toUpperCase() },
];

/**
 * Joins the table in the reminder only, because there the button reads "Done" and no longer shows
 * the amount.
 */
const amountRow = (amount?: number) => ({ label: 'Amount', value: formatRupees(amount) });

const REGULAR = TextStyles.Compact.Regular.XS;
const BOLD = TextStyles.Compact.Bold.XS;

/**
 * The empty catch keeps a failure to open the link from becoming an unhandled rejection. The user
 * gets no message then, but can still read the address in the text.
 */
const emailSupport = () => openUrl(`mailto:${SUPPORT_EMAIL}`).catch(() => {});

interface Props {
  isOpen: boolean;
  /**
   * Without it, or with zero, the button reads just "Pay".
   */
  userAmount?: number;
  /** The order is placed already, and the user has to find the account again. */
  isReminder?: boolean;
  /** Called with true by the button. The parent hides the sheet. */
  onClose(isConfirmed: boolean): void;
  /** Called by the close icon, which otherwise calls `onClose` with false. */
  onCancel?(): void;
}

/** Tells the user where to transfer an order's amount. The transfer is made at their own bank. */
export function NeftInstructionsModal({
  isOpen,
  userAmount,
  isReminder = false,
  onClose,
  onCancel,
}: Props) {
  // Lets the parent drop the amount in the same render that closes the sheet. After an open render
  // with 100,000.126, the button still reads "Pay ₹1,00,000.13" while the sheet slides out,
  // instead of falling back to "Pay".
  const amount = useLastShown(isOpen, userAmount);
  const title = isReminder ? REMINDER_TITLE : TITLE;
  return (
    <ClosableSheet
      isOpen={isOpen}
      label={title}
      onClose={() => (onCancel ? onCancel() : onClose(false))}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" defaultStyle={TextStyles.Compact.Bold.M} style={styles.heading}>
          {title}
        </Text>
        <Text defaultStyle={REGULAR}>
          Please add the following account in your bank as beneficiary for NEFT/RTGS payments. Once
          the beneficiary is set-up you can place and pay for your orders in the following manner.
        </Text>
        <Text defaultStyle={REGULAR}>
          Login into your bank account and initiate your NEFT/RTGS transfers for the total amount.
        </Text>
        <Text defaultStyle={BOLD}>Beneficiary details to be added for NEFT/RTGS transactions:</Text>
        <AccountTable
          rows={isReminder ? [...BENEFICIARY, amountRow(amount)] : BENEFICIARY}
          fontSize={FontSize.XS}
        />
        <Text defaultStyle={REGULAR}>
          <Text defaultStyle={BOLD}>Please Note:</Text> The transaction will be processed subject to
          the realization of payment within 24 hours.
        </Text>
        <Text defaultStyle={REGULAR}>
          For further questions please reach out to{' '}
          <LinkText defaultStyle={REGULAR} style={styles.link} onPress={emailSupport}>
            {SUPPORT_EMAIL}
          </LinkText>
        </Text>
      </ScrollView>
      <PayButton
        label={isReminder ? 'Done' : amount ? `Pay ${formatRupees(amount)}` : 'Pay'}
        onPress={() => onClose(true)}
      />
    </ClosableSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: Space.S6, paddingHorizontal: Space.S7 },
  heading: { textAlign: 'center' },
  link: { color: legacyColors.secondary },
});
