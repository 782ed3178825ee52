import type { AssetRecord } from '@/api/bondRecords';
import { type KivoModal, kivoTypeOf } from '@/components/bonds/kivo/kivoModal';
import { AssetTile } from './AssetTile';
import { TileName } from './TileName';
import { TileRate } from './TileRate';

interface Props {
  data: AssetRecord;
  /** Marks the bond as selling out. */
  badge?: boolean;
  kivoModal: KivoModal;
}

/** A bond with its yield, or an MLD with its highest return. It opens on the sister platform. */
export function BondsAssetDetailsCard({ data, badge = false, kivoModal }: Props) {
  const { product: assetCode, productType = '', xirr = 0, maxReturns = 0 } = data;
  return (
    <AssetTile
      isExternal
      logoUrl={data.logoUrl}
      tag={badge ? 'Selling out fast' : ''}
      onPress={() => kivoModal({ assetCode, type: kivoTypeOf(productType) })}
    >
      <TileName>{data.displayName}</TileName>
      {productType === 'bonds' ? (
        <TileRate label="YTM upto" rate={xirr} />
      ) : (
        <TileRate
          label="Absolute Returns upto"
          rate={maxReturns}
          isYearly={productType !== 'mld'}
        />
      )}
    </AssetTile>
  );
}
