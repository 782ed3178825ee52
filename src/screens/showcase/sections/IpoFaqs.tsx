import { useState } from 'react';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { AssetFAQs } from '@/screens/ipo/faqs/AssetFAQs';
import { Case } from '../Case';

const CODES = [
  ...['ipo', 'keertana1', 'naviptc0', 'span0', 'neo0', 'lendingkart0', 'lendingkart2'],
  ...['pvifin2', 'pvifin3', 'pvifin4', 'pvifin5', 'unknown'],
];

/** Every set of asset FAQs, for proofreading. The IPO has no series here. */
export default function IpoFaqs() {
  const [assetCode, setAssetCode] = useState('ipo');
  return (
    <>
      <Case name="Asset code" inRow>
        {CODES.map((code) => (
          <RegularButton
            key={code}
            size="S"
            label={code}
            style={code === assetCode ? 'primary' : 'secondary'}
            onPress={() => setAssetCode(code)}
          />
        ))}
      </Case>
      <Case name="AssetFAQs">
        <AssetFAQs key={assetCode} assetCode={assetCode} />
      </Case>
    </>
  );
}
