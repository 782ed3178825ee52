import { useState } from 'react';
import type { AssetRecord, InvestmentAmountRecord } from '@/api/bondRecords';
import { useLastShown } from '@/hooks/useShowing';
import { showToast } from '@/platform/toast';
import { legacyColors } from '@/theme/palette';
import { MISSING } from '@/utils/figures';
import { formatMoney } from '../../formatMoney';
import { confirmOrder } from './consentRequests';
import { InvestmentSteps } from './InvestmentSteps';
import { OverviewPage } from './OverviewPage';
import { formatTotal, type OverviewRow } from './OverviewTable';

const NO_DEMAT = 'Your KYC has no demat account number yet. Please add it first.';

interface Props {
  assetCode: string;
  showModal: boolean;
  setShowModal(isShown: boolean): void;
  /** Called once the order may be placed, just before the sheet closes. */
  callback(hasConfirmed: true): void;
  dematNumber: string;
  assetDetails?: AssetRecord;
  assetInvestmentAmount?: InvestmentAmountRecord;
}

function rowsOf(demat: string, asset?: AssetRecord, amount?: InvestmentAmountRecord) {
  const rows: OverviewRow[] = [
    { name: 'Opportunity Name', value: asset?.productName },
    { name: 'Issuer Name', value: asset?.issuer },
    { name: 'Units', value: amount?.units },
    { name: 'Demat Account Number', value: demat || MISSING, valueColor: legacyColors.secondary },
  ];
  const benefit = amount?.referralBenefits?.discountForReferal;
  if (benefit) {
    rows.push({
      name: '🎁 Offer Benefit',
      value: formatMoney(benefit),
      valueColor: legacyColors.primary,
    });
  }
  return rows;
}

/** The summary of an order of a bond or a debenture. Its tick outlasts closing and reopening. */
export function AssetInvestmentOverviewModal({
  assetCode,
  showModal,
  setShowModal,
  callback,
  dematNumber,
  assetDetails,
  assetInvestmentAmount,
}: Props) {
  const [isAccepted, setIsAccepted] = useState(true);
  const amount = useLastShown(showModal, assetInvestmentAmount);

  async function confirm(isStillOpen: () => boolean) {
    if (!dematNumber) return showToast('error', NO_DEMAT);
    if (!(await confirmOrder({ product: assetCode, demat: dematNumber, isStillOpen }))) return;
    callback(true);
    setShowModal(false);
  }

  return (
    <OverviewPage
      isOpen={showModal}
      logoUrl={assetDetails?.logoUrl}
      steps={<InvestmentSteps stepNumber={1} />}
      rows={rowsOf(dematNumber, assetDetails, amount)}
      payable={formatTotal(amount?.userAmount)}
      isAccepted={isAccepted}
      setIsAccepted={setIsAccepted}
      isTxnAllowed={amount?.isTxnAllowed === true}
      onConfirm={confirm}
      onClose={() => setShowModal(false)}
    />
  );
}
