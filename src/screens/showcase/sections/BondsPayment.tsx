import { useState } from 'react';
import { InvestmentSteps } from '@/components/bonds/invest/sheets/InvestmentSteps';
import { NeftInstructionsModal } from '@/components/bonds/invest/sheets/NeftInstructionsModal';
import { SelectPaymentModal } from '@/components/bonds/invest/sheets/SelectPaymentModal';
import { WebViewModal } from '@/components/bonds/invest/sheets/WebViewModal';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { showToast } from '@/platform/toast';
import { KYC_CALLBACK_PATH } from '@/services/digioPages';
import { API_ENDPOINT } from '@/settings/environments';
import { Case } from '../Case';

function signingPage(returnPath: string): string {
  const returnTo = new URL(returnPath, API_ENDPOINT).href;
  const query = new URLSearchParams({ title: 'Purchase agreement', returnTo });
  return new URL(`/partner/signing?${query}`, API_ENDPOINT).href;
}

interface Shown {
  sheet: 'page' | 'modes' | 'neft';
  uri?: string;
  userAmount?: number;
  rfqCugUser?: boolean;
  isReminder?: boolean;
}

export default function BondsPayment() {
  const [shown, setShown] = useState<Shown>();
  const opener = (label: string, next: Shown) => (
    <RegularButton size="S" style="secondary" label={label} onPress={() => setShown(next)} />
  );
  function close(result: string) {
    setShown(undefined);
    showToast('success', `Reported: ${result}`);
  }

  return (
    <>
      <Case name="InvestmentSteps: 1, 3, 5">
        <InvestmentSteps stepNumber={1} />
        <InvestmentSteps stepNumber={3} />
        <InvestmentSteps stepNumber={5} />
      </Case>
      <Case name="WebViewModal: the KYC callback needs a signed-in user" inRow>
        {opener('Sign an order', {
          sheet: 'page',
          uri: signingPage('zefbonds/digio/redirectionUrl/app'),
        })}
        {opener('Return to KYC', { sheet: 'page', uri: signingPage(KYC_CALLBACK_PATH) })}
        <WebViewModal
          visible={shown?.sheet === 'page'}
          uri={shown?.uri ?? ''}
          onClose={(result) => close(Object.keys(result).join() || 'close')}
        />
      </Case>
      <Case name="SelectPaymentModal, PaymentModeRadios" inRow>
        {opener('Within the UPI limit', { sheet: 'modes', userAmount: 99_999.99 })}
        {opener('At the UPI limit', { sheet: 'modes', userAmount: 100_000 })}
        {opener('RFQ group', { sheet: 'modes', userAmount: 10_000, rfqCugUser: true })}
        <SelectPaymentModal
          isOpen={shown?.sheet === 'modes'}
          userAmount={shown?.userAmount}
          rfqCugUser={shown?.rfqCugUser}
          onClose={({ paymentMode }) => close(paymentMode)}
        />
      </Case>
      <Case name="NeftInstructionsModal, AccountTable" inRow>
        {opener('With an amount', { sheet: 'neft', userAmount: 1_012_345.678 })}
        {opener('Without an amount', { sheet: 'neft' })}
        {opener('As a reminder', { sheet: 'neft', userAmount: 100_000, isReminder: true })}
        <NeftInstructionsModal
          isOpen={shown?.sheet === 'neft'}
          userAmount={shown?.userAmount}
          isReminder={shown?.isReminder}
          onClose={() => close('confirmed')}
          onCancel={() => close('cancelled')}
        />
      </Case>
    </>
  );
}
