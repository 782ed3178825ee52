import { AccountTable } from '@/components/common/payment/AccountTable';
import { scaleFactor } from '@/constants/metrics';
import { COLLECTION_ACCOUNT } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { formatRupees } from '@/utils/money';

// Not scaled down on small phones: a misread digit sends the money elsewhere.
const FONT_SIZE = 10 * Math.max(scaleFactor, 1);

interface Props {
  accountNumber?: string;
  ifsc?: string;
  /** In rupees. Its row is left out if the page names it elsewhere. */
  amount?: number;
}

/** The account to send the money to. Every value can be selected and copied. */
export function BeneficiaryTable({ accountNumber, ifsc, amount }: Props) {
  const rows = [
    {
      label: 'Beneficiary Account Number',
      prefix: 'Current- ',
      value: accountNumber,
      copyName: 'account number',
    },
    { label: 'Beneficiary Name', value: COLLECTION_ACCOUNT.beneficiaryName },
    { label: 'IFSC', value: ifsc, color: legacyColors.primary, copyName: 'IFSC' },
    { label: 'Branch Details', value: COLLECTION_ACCOUNT.branch },
    { label: 'Bank Name', value: COLLECTION_ACCOUNT.bankName },
    ...(amount ? [{ label: 'Amount', value: formatRupees(amount) }] : []),
  ];
  return <AccountTable rows={rows} fontSize={FONT_SIZE} isSelectable />;
}
