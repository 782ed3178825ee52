import { StyleSheet } from 'react-native';
import type { AssetRecord, InvestmentAmountRecord, PriceRecord } from '@/api/bondRecords';
import type { ThirdPartyData } from '@/api/userRecords';
import { formatMoney } from '@/components/bonds/formatMoney';
import { confirmOrder } from '@/components/bonds/invest/sheets/consentRequests';
import { OverviewPage } from '@/components/bonds/invest/sheets/OverviewPage';
import { formatTotal, type OverviewRow } from '@/components/bonds/invest/sheets/OverviewTable';
import { logBondEvent } from '@/components/bonds/logBondEvent';
import { LinkText } from '@/components/common/text/LinkText';
import { useLastShown, useStatePerShowing } from '@/hooks/useShowing';
import { openEmail } from '@/platform/links';
import { USER_AGENTS } from '@/platform/views/userAgents';
import { SUPPORT_EMAIL } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { Text, TextStyles } from '@/theme/typography';
import { formatPercent, MISSING } from '@/utils/figures';

interface Props {
  product: string;
  showModal: boolean;
  setShowModal(isShown: boolean): void;
  /** Called once the order may be placed, just before the sheet closes. */
  createOrder(): void;
  bondDetails: AssetRecord;
  bondPrice?: PriceRecord;
  investmentAmount?: InvestmentAmountRecord;
  thirdPartyData?: ThirdPartyData;
}

/** The summary of an order on the bond page. */
export function OrderOverviewModal({
  product,
  showModal,
  setShowModal,
  createOrder,
  bondDetails,
  bondPrice,
  investmentAmount,
  thirdPartyData,
}: Props) {
  const [isAccepted, setIsAccepted] = useStatePerShowing(showModal, true);
  const amount = useLastShown(showModal, investmentAmount);
  const ytm = useLastShown(showModal, bondPrice?.ytm);
  const demat = thirdPartyData?.demat ?? '';
  const isTxnAllowed = amount?.isTxnAllowed === true;

  const rows: OverviewRow[] = [
    { name: 'Opportunity Name', value: bondDetails.displayName },
    { name: 'Issuer Name', value: bondDetails.issuer },
    { name: 'Units', value: amount?.units },
    { name: 'YTM', value: ytm === undefined ? '' : formatPercent(ytm, { style: 'grouped' }) },
    { name: 'Total Amount', value: formatTotal(amount?.referralBenefits?.userAmount) },
    {
      name: '🎁 Offer Benefit',
      value: amount?.zefAmount ? formatMoney(amount.zefAmount) : '0',
      nameColor: legacyColors.primary,
      valueColor: legacyColors.primary,
    },
    { name: 'Demat Account Number', value: demat || MISSING },
  ];

  const logOverview = () => logBondEvent('investment_overview', bondDetails);

  async function confirm(isStillOpen: () => boolean) {
    if (!(await confirmOrder({ product, demat, isStillOpen, onDematChecked: logOverview }))) return;
    createOrder();
    setShowModal(false);
  }

  return (
    <OverviewPage
      isOpen={showModal}
      logoUrl={bondDetails.logoUrl}
      rows={rows}
      payable={formatTotal(amount?.userAmount)}
      isAccepted={isAccepted}
      setIsAccepted={setIsAccepted}
      termsUserAgent={USER_AGENTS.page}
      isTxnAllowed={isTxnAllowed}
      note={!isTxnAllowed && <SoldOutNote />}
      onConfirm={confirm}
      onClose={() => setShowModal(false)}
    />
  );
}

function SoldOutNote() {
  return (
    <Text color="brand.primary" defaultStyle={TextStyles.Paragraph.Medium.S} style={styles.note}>
      This bond has been completely sold out! Please contact{' '}
      <LinkText
        color="brand.primary"
        defaultStyle={TextStyles.Paragraph.Bold.S}
        onPress={() => openEmail(SUPPORT_EMAIL)}
      >
        {SUPPORT_EMAIL}
      </LinkText>{' '}
      for more details.
    </Text>
  );
}

const styles = StyleSheet.create({ note: { textAlign: 'center' } });
