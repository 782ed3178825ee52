import type { AssetRecord } from '@/api/bondRecords';
import type { InvestFlow } from '@/components/bonds/invest/investFlow';
import type { InvestStep } from '@/components/bonds/invest/investStep';
import { PaymentSheets } from '@/components/bonds/invest/PaymentSheets';
import { AssetInvestmentConsentModal } from '@/components/bonds/invest/sheets/AssetInvestmentConsentModal';
import { AssetInvestmentOverviewModal } from '@/components/bonds/invest/sheets/AssetInvestmentOverviewModal';

interface Props {
  asset: AssetRecord;
  dematNumber: string;
  step: InvestStep;
  flow: InvestFlow;
}

export function InvestSheets({ asset, dematNumber, step, flow }: Props) {
  return (
    <>
      <AssetInvestmentConsentModal
        assetCode={asset.product}
        showModal={step.name === 'consent'}
        setShowModal={flow.closeSheet}
        callback={flow.fetchInvestmentAmount}
      />
      <AssetInvestmentOverviewModal
        assetCode={asset.product}
        showModal={step.name === 'overview'}
        setShowModal={flow.closeSheet}
        callback={flow.createOrder}
        dematNumber={dematNumber}
        assetDetails={asset}
        assetInvestmentAmount={step.name === 'overview' ? step.amount : undefined}
      />
      <PaymentSheets step={step} flow={flow} />
    </>
  );
}
