import type { AssetRecord } from '@/api/bondRecords';
import { formatMoney } from '@/components/bonds/formatMoney';
import { ProgressBar } from '@/components/common/loading/ProgressBar';
import { MISSING } from '@/utils/figures';
import { Card, CardHeader, Dates, DottedDivider, FigureRow } from './cardParts';
import { mldMultiplier, mldReturns } from './cardTexts';
import { mldDestination } from './destination';
import { ExploreButton, type HomeProps } from './ExploreButton';

interface Props extends HomeProps {
  asset: AssetRecord;
}

/** A market-linked debenture in the list. */
export function MLDCard({ asset, thirdPartyData, ...home }: Props) {
  const { minAmt } = asset;
  return (
    <Card saleTag={asset.saleTag}>
      <CardHeader asset={asset} highlight={asset.highlights?.[0]?.text} />
      <ProgressBar percentage={asset.soldOutTxt} />
      <DottedDivider />
      <Dates asset={asset} />
      <FigureRow
        left={{ label: 'Min. Investment Amount', value: minAmt ? formatMoney(minAmt) : MISSING }}
        right={{ label: 'Credit Rating', value: asset.rating }}
      />
      <FigureRow
        left={{ label: 'Returns', ...mldReturns(asset) }}
        right={{ label: 'Multiplier', ...mldMultiplier(asset) }}
      />
      <ExploreButton
        asset={asset}
        destination={mldDestination(asset, thirdPartyData)}
        kivoType="kivoMldItems"
        {...home}
      />
    </Card>
  );
}
