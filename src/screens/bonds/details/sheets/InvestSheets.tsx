import type { AssetRecord } from '@/api/bondRecords';
import type { ThirdPartyData } from '@/api/userRecords';
import type { InvestFlow } from '@/components/bonds/invest/investFlow';
import type { InvestStep } from '@/components/bonds/invest/investStep';
import { PaymentSheets } from '@/components/bonds/invest/PaymentSheets';
import { useRequest } from '@/hooks/useRequest';
import { getPrice } from '../invest/useBondPrice';
import { OrderOverviewModal } from './OrderOverviewModal';
import { TransactionConsentModal } from './TransactionConsentModal';

interface Props {
  bond: AssetRecord;
  thirdPartyData?: ThirdPartyData;
  step: InvestStep;
  flow: InvestFlow;
}

export function InvestSheets({ bond, thirdPartyData, step, flow }: Props) {
  const overview = step.name === 'overview' ? step : undefined;
  const draft = overview?.draft;
  const latePrice = useRequest(getPrice, [bond.product, draft?.units ?? 0], {
    enabled: draft !== undefined && !draft.price,
  });
  return (
    <>
      <TransactionConsentModal
        product={bond.product}
        showModal={step.name === 'consent'}
        setShowModal={flow.closeSheet}
        fetchInvestmentAmount={flow.fetchInvestmentAmount}
      />
      <OrderOverviewModal
        product={bond.product}
        showModal={overview !== undefined}
        setShowModal={flow.closeSheet}
        createOrder={flow.createOrder}
        bondDetails={bond}
        bondPrice={draft?.price ?? latePrice.data}
        investmentAmount={overview?.amount}
        thirdPartyData={thirdPartyData}
      />
      <PaymentSheets step={step} flow={flow} rfqCugUser={bond.userInRfqCug} />
    </>
  );
}
