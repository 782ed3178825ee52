import { useState } from 'react';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { ESignModal } from '@/components/common/eSign/ESignModal';
import { showToast } from '@/platform/toast';
import { EquityConsentModal } from '@/screens/unlistedEquity/legacy/EquityConsentModal';
import { API_ENDPOINT } from '@/settings/environments';
import { Case } from '../Case';

const ISIN = 'INE9KLV01013';
const RETURN_URL = new URL('zefbonds/digio/redirectionUrl/app', API_ENDPOINT).href;
const SIGNING_QUERY = new URLSearchParams({ title: 'Purchase agreement', returnTo: RETURN_URL });
const SIGNING_URL = new URL(`/partner/signing?${SIGNING_QUERY}`, API_ENDPOINT).href;

function outcomeOf(callbackUrl?: string): string {
  if (callbackUrl === undefined) return 'Closed by the user';
  return callbackUrl === '' ? 'Closed by the page' : 'Returned from signing';
}

export default function SharesSheets() {
  const [shown, setShown] = useState<'signing' | 'consent'>();
  return (
    <>
      <Case name="ESignModal" inRow>
        <RegularButton
          size="S"
          style="secondary"
          label="Sign an order"
          onPress={() => setShown('signing')}
        />
        <ESignModal
          visible={shown === 'signing'}
          uri={SIGNING_URL}
          returnBase={API_ENDPOINT}
          isReturnUrl={(url) => url.startsWith(RETURN_URL)}
          onClose={({ digioCallbackUrl }) => {
            setShown(undefined);
            showToast('success', outcomeOf(digioCallbackUrl));
          }}
        />
      </Case>
      <Case name="EquityConsentModal: storing the consent needs a signed-in user" inRow>
        <RegularButton
          size="S"
          style="secondary"
          label="Read the disclaimer"
          onPress={() => setShown('consent')}
        />
        <EquityConsentModal
          product={ISIN}
          showModal={shown === 'consent'}
          setShowModal={() => setShown(undefined)}
          units={10}
          amount={12500}
          assetDetails={{ ISIN }}
          setShowPaymentSuccess={() => {}}
          refresh={() => {}}
        />
      </Case>
    </>
  );
}
