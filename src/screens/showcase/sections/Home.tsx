import type { FdProduct } from '@/api/FdService';
import { FooterComponent } from '@/components/home/FooterComponent';
import { SplashScreenComponent } from '@/components/home/legacy/SplashScreenComponent';
import { showToast } from '@/platform/toast';
import { ContentCardComponent } from '@/screens/home/sections/ContentCardComponent';
import { ExpertCardComponent } from '@/screens/home/sections/ExpertCardComponent';
import { FDHomeListingPage } from '@/screens/home/sections/FDHomeListingPage';
import { MiscellaneousComponent } from '@/screens/home/sections/MiscellaneousComponent';
import { ASSET_HOST } from '@/settings/company';
import { Case } from '../Case';

const deposit = (
  product: string,
  displayName: string,
  ...rates: readonly [returns: number, seniorCitizenBenefits?: number][]
): FdProduct => ({
  product,
  productType: 'fd',
  displayName,
  logoUrl: `${ASSET_HOST}app/images/logos/${product}.png`,
  category: 'live',
  isActive: true,
  appDeepLink: `fd/${product}`,
  returnsAndTenure: rates.map(([returns, seniorCitizenBenefits], year) => ({
    tenure: 12 * (year + 1),
    returns,
    seniorCitizenBenefits,
  })),
});

const DEPOSITS = [
  deposit('utkarsha', 'Utkarsha', [7.5, 0.5], [8.25, 0.5]),
  deposit('north-star', 'North Star Small Finance Bank of Kerala and Karnataka', [9.1]),
  deposit('blue-river', 'Blue River Finance'),
];

const showTab = (segment: string) => showToast('success', `The tab "${segment}" opens`);

const SECTIONS = Object.entries({
  ContentCardComponent,
  ExpertCardComponent,
  MiscellaneousComponent,
});

export default function Home() {
  return (
    <>
      <Case name="FDHomeListingPage: with badges, long name, without a rate; empty; loading">
        <FDHomeListingPage
          badge
          fdListing={DEPOSITS}
          setBottomTab={showTab}
          isHomePageLoading={false}
        />
        <FDHomeListingPage setBottomTab={showTab} isHomePageLoading={false} />
        <FDHomeListingPage setBottomTab={showTab} isHomePageLoading />
      </Case>
      {SECTIONS.map(([name, Section]) => (
        <Case key={name} name={`${name}: as it is, loading`}>
          <Section isHomePageLoading={false} />
          <Section isHomePageLoading />
        </Case>
      ))}
      <Case name="FooterComponent: of the home page for owners of shares, of the bonds, loading">
        <FooterComponent activeTab="home" userType="stocks" />
        <FooterComponent activeTab="bonds" />
        <FooterComponent isHomePageLoading />
      </Case>
      <Case name="SplashScreenComponent: to deposits, to bonds, back home">
        <SplashScreenComponent appMode="fd" />
        <SplashScreenComponent appMode="bonds" activeTab="bonds" />
        <SplashScreenComponent appMode="home" lastSubTab="fd" />
      </Case>
    </>
  );
}
