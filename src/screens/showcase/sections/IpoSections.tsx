import { NavigationRouteContext } from '@react-navigation/native';
import type { AssetRecord } from '@/api/bondRecords';
import { AboutIssuerComponent } from '@/components/ipo/AboutIssuerComponent';
import { IpoTableComponent } from '@/screens/ipo/legacy/IpoTableComponent';
import { IssueStructure } from '@/screens/ipo/legacy/IssueStructure';
import { IpoDetailsComponent } from '@/screens/ipo/sections/IpoDetailsComponent';
import { IssueStructureComponent } from '@/screens/ipo/sections/IssueStructureComponent';
import { Case } from '../Case';

const EMPTY: AssetRecord = { product: 'deccanipo1' };
const ROUTE = { key: 'ipo', name: 'IpoAssetDetailsScreen', params: { assetCode: EMPTY.product } };

const WITHDRAWN: AssetRecord = {
  ...EMPTY,
  series: [
    { productName: 'II', maxTenure: 36, couponType: 'Yearly', couponRate: 10.6, xirr: 10.6 },
    { productName: 'I', maxTenure: 24, couponType: 'Monthly', couponRate: 10, xirr: 10.47 },
    { productName: 'III', maxTenure: 36, couponType: 'Quarterly', couponRate: 10.2, xirr: 10.6 },
  ].map((series) => ({ ...series, ISIN: series.productName, principalRepayment: 'At maturity' })),
};

const FEATURES = [
  { label: 'AUM', value: '₹3,860 Cr', info: 'Assets under management: all outstanding loans.' },
  { label: 'Net Worth', value: '₹912 Cr' },
  { label: 'Profit After Tax', value: '₹104 Cr' },
];

export default function IpoSections() {
  return (
    <>
      <Case name="IpoTableComponent (older); its link opens SelectedItemsTable">
        <NavigationRouteContext value={ROUTE}>
          <IpoTableComponent />
        </NavigationRouteContext>
      </Case>
      <Case name="IssueStructure (older): with and without series">
        <IssueStructure assetDetails={WITHDRAWN} />
        <IssueStructure assetDetails={EMPTY} />
      </Case>
      <Case name="IssueStructureComponent: no series is active">
        <IssueStructureComponent assetDetails={WITHDRAWN} />
      </Case>
      <Case name="IpoDetailsComponent: an empty record">
        <IpoDetailsComponent assetDetails={EMPTY} />
      </Case>
      <Case name="AboutIssuerComponent: without a logo or points">
        <AboutIssuerComponent
          name="Deccan Growth Finance"
          logoUrl=""
          features={FEATURES}
          description="Deccan Growth Finance lends to shops, workshops and small factories."
        />
      </Case>
    </>
  );
}
