import type { AssetRecord } from '@/api/bondRecords';
import { ProgressBar } from '@/components/common/loading/ProgressBar';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { Card, CardHeader, Dates, DottedDivider, FigureRow } from './cardParts';
import { bondDestination } from './destination';
import { ExploreButton, type HomeProps } from './ExploreButton';
import { MLDCard } from './MLDCard';

interface Props extends HomeProps {
  item: AssetRecord;
}

/** An offering in the list: a bond, a public issue or an MLD. */
export function BondCard({ item, thirdPartyData, ...home }: Props) {
  const { product, productType, minAmt, xirr } = item;
  if (productType === 'mld') {
    return <MLDCard asset={item} thirdPartyData={thirdPartyData} {...home} />;
  }

  return (
    <Card saleTag={item.saleTag}>
      <CardHeader asset={item} />
      <ProgressBar percentage={item.soldOutTxt} assetType={productType} />
      <DottedDivider />
      <Dates asset={item} />
      <FigureRow
        left={{ label: 'Min. Investment Amount', value: minAmt ? formatRupees(minAmt) : MISSING }}
        right={{ label: 'YTM', value: xirr ? `${xirr}% p.a.` : MISSING }}
      />
      <FigureRow
        left={{ label: 'Principal Payout', value: item.principalRepayment }}
        right={{ label: 'Interest Payout', value: item.couponType }}
      />
      <ExploreButton
        asset={item}
        destination={bondDestination(item, thirdPartyData)}
        kivoType="kivoBondsItems"
        eventName={ANALYTICS_EVENTS.CB_Listing_Page_View_Details_Product_Code.eventName + product}
        {...home}
      />
    </Card>
  );
}
