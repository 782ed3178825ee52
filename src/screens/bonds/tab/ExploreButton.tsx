import { useState } from 'react';
import type { AssetRecord, OfferConfig } from '@/api/bondRecords';
import type { ThirdPartyData } from '@/api/userRecords';
import type { KivoModal } from '@/components/bonds/kivo/kivoModal';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import type { Destination } from './destination';
import { RfqWebViewModal } from './RfqWebViewModal';
import { useAssetPages } from './useAssetPages';

/** What the cards need from the home screen to open an asset. */
export interface HomeProps {
  /** The user's KYC record; null until loaded. */
  thirdPartyData: ThirdPartyData | null;
  appConf?: OfferConfig;
  kivoModal: KivoModal;
}

interface Props extends Omit<HomeProps, 'thirdPartyData'> {
  asset: AssetRecord;
  destination: Destination;
  kivoType: 'kivoBondsItems' | 'kivoMldItems';
  /** Logged first, whatever the destination. */
  eventName?: string;
}

export const EXPLORE_LABEL = 'Explore on Kivo';

export function ExploreButton({
  asset,
  destination,
  kivoType,
  eventName,
  appConf,
  kivoModal,
}: Props) {
  const { product, productType, displayName } = asset;
  const { goToAssetDetails } = useAssetPages(appConf);
  const [isRfqOpen, setIsRfqOpen] = useState(false);

  const explore = () => {
    if (destination === 'kivo') kivoModal({ type: kivoType, assetCode: product });
    else if (destination === 'rfq') setIsRfqOpen(true);
    else goToAssetDetails({ assetType: productType, assetCode: product });
  };

  return (
    <>
      <RegularButton
        size="L"
        width="100%"
        label={EXPLORE_LABEL}
        aria-label={displayName && `${EXPLORE_LABEL}: ${displayName}`}
        eventName={eventName}
        onPress={explore}
      />
      {isRfqOpen && (
        <RfqWebViewModal
          visible
          product={product}
          productType={productType}
          onClose={() => setIsRfqOpen(false)}
        />
      )}
    </>
  );
}
