import { useState } from 'react';
import type { AssetRecord, InvestmentAmountRecord } from '@/api/bondRecords';
import { AssetInvestmentConsentModal } from '@/components/bonds/invest/sheets/AssetInvestmentConsentModal';
import { AssetInvestmentOverviewModal } from '@/components/bonds/invest/sheets/AssetInvestmentOverviewModal';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { showToast } from '@/platform/toast';
import { OrderOverviewModal } from '@/screens/bonds/details/sheets/OrderOverviewModal';
import { TransactionConsentModal } from '@/screens/bonds/details/sheets/TransactionConsentModal';
import { ASSET_HOST } from '@/settings/company';
import { Case } from '../Case';

const ASSET: AssetRecord = {
  product: 'deccan2',
  productName: 'Deccan Finance Series II',
  displayName: 'Deccan Finance',
  issuer: 'Deccan Finance and Leasing Limited',
  logoUrl: `${ASSET_HOST}app/images/logos/deccan-finance.png`,
};
const AMOUNT: InvestmentAmountRecord = {
  units: 10,
  userAmount: 101240.5,
  isTxnAllowed: true,
  zefAmount: 508.75,
  referralBenefits: { userAmount: 101749.25, discountForReferal: 508.75 },
};
const DEMAT = '1208160004408800';

const SHEETS = [
  'Asset consent',
  'Bond consent',
  'Asset overview',
  'Bond overview',
  'Sold out',
] as const;
type SheetName = (typeof SHEETS)[number];

const goOn = () => showToast('success', 'Consent stored');

export default function BondsConsent() {
  const [shown, setShown] = useState<SheetName>();
  const sheet = (...names: SheetName[]) => ({
    showModal: shown !== undefined && names.includes(shown),
    setShowModal: () => setShown(undefined),
  });

  return (
    <Case name="Consent and overview sheets: storing the consent needs a signed-in user" inRow>
      {SHEETS.map((name) => (
        <RegularButton
          key={name}
          size="S"
          style="secondary"
          label={name}
          onPress={() => setShown(name)}
        />
      ))}
      <AssetInvestmentConsentModal
        {...sheet('Asset consent')}
        assetCode={ASSET.product}
        callback={goOn}
      />
      <TransactionConsentModal
        {...sheet('Bond consent')}
        product={ASSET.product}
        fetchInvestmentAmount={goOn}
      />
      <AssetInvestmentOverviewModal
        {...sheet('Asset overview')}
        assetCode={ASSET.product}
        assetDetails={ASSET}
        assetInvestmentAmount={AMOUNT}
        dematNumber={DEMAT}
        callback={goOn}
      />
      <OrderOverviewModal
        {...sheet('Bond overview', 'Sold out')}
        product={ASSET.product}
        bondDetails={ASSET}
        bondPrice={{ ytm: 11.25 }}
        investmentAmount={shown && { ...AMOUNT, isTxnAllowed: shown !== 'Sold out' }}
        thirdPartyData={{ demat: DEMAT }}
        createOrder={goOn}
      />
    </Case>
  );
}
