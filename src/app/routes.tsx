import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { type LazyCode, lazyCode } from '@/components/common/LazyView';
import { LandingScreen } from '@/screens/auth/landing/LandingScreen';
import type { RouteName, RouteParams } from '@/services/routeParams';
import { ENVIRONMENTS } from '@/settings/environments';
import { WEB_APP_PATH, WEB_APP_ROUTES } from '@/settings/links';
import { PAGE_BACKGROUND } from '@/theme/palette';
import { bullionScreensRegistry as bullionScreens } from './registries/bullionScreensRegistry';
import { screensRegistry as screens } from './registries/screensRegistry';
import { usStocksScreensRegistry as usStocksScreens } from './registries/usStocksScreensRegistry';

interface RouteConfig<Name extends RouteName> {
  name: Name;
  /** Only the landing screen is in the main bundle; all others are lazy-loaded. */
  screen: ComponentType | LazyCode<object>;
  options?: NativeStackNavigationOptions;
  initialParams?: Partial<RouteParams[Name]>;
  /** The server may name any route, but this one shows nothing without this parameter. */
  needs?: keyof NonNullable<RouteParams[Name]> & string;
}

type Route = { [Name in RouteName]: RouteConfig<Name> }[RouteName];

/** The env check and the `import()` share one expression so that builds for real servers drop both. */
const DEV_ROUTES: readonly Route[] = process.env.EXPO_PUBLIC_API_ENDPOINT
  ? []
  : [
      {
        name: 'ShowcaseScreen',
        screen: lazyCode(
          async () => (await import('@/screens/showcase/ShowcaseScreen')).ShowcaseScreen,
        ),
      },
    ];

const WEB_SITE = ENVIRONMENTS.PROD.web;

function webPage<Name extends RouteName>(
  name: Name,
  title: string,
  initialParams?: Partial<RouteParams[Name]>,
): RouteConfig<Name> {
  return {
    name,
    screen: lazyCode(screens.MarketingWebViewScreen),
    options: { headerShown: true, title },
    initialParams,
  };
}

const ASSET_PAGE: NativeStackNavigationOptions = {
  headerShown: true,
  title: '',
  contentStyle: { backgroundColor: PAGE_BACKGROUND },
};

const HOME = lazyCode(screens.AppHomeScreen);

/** Loads the code of the home screen ahead of showing it. If that fails, the screen offers a retry. */
export const preloadHome = () => HOME.fetch().catch(() => {});

export const ROUTES: readonly Route[] = [
  { name: 'LandingScreen', screen: LandingScreen },
  { name: 'LoginScreen', screen: lazyCode(screens.PhoneLoginScreen) },
  { name: 'VerifyOtpScreen', screen: lazyCode(screens.VerifyOtpScreen), needs: 'action' },
  { name: 'LoginQuestionsScreen', screen: lazyCode(screens.QuestionsScreens) },
  { name: 'HomeScreen', screen: HOME },
  {
    name: 'UpdateContactDetailsScreen',
    screen: lazyCode(screens.UpdateContactDetailsScreen),
    options: { gestureEnabled: false },
    needs: 'session',
  },
  { name: 'UserKyc', screen: lazyCode(screens.UserKyc), options: { gestureEnabled: false } },
  { name: 'Preview', screen: lazyCode(screens.Preview), options: { title: 'KYC Preview' } },
  {
    name: 'ProfileWebViewScreen',
    screen: lazyCode(screens.ProfileWebViewScreen),
    options: { headerShown: true, title: 'My Profile', headerBackVisible: false },
    initialParams: { url: `${WEB_SITE}${WEB_APP_PATH}${WEB_APP_ROUTES.profile}` },
  },
  {
    name: 'DocVault',
    screen: lazyCode(screens.ProfileWebViewScreen),
    options: { headerShown: true, title: 'Create Account' },
    initialParams: {
      endpoint: WEB_APP_ROUTES.vault,
      url: `${WEB_SITE}${WEB_APP_PATH}${WEB_APP_ROUTES.vault}`,
    },
  },
  { ...webPage('MarketingWebViewScreen', ''), needs: 'uri' },
  webPage('AboutUs', 'About Us', { uri: `${WEB_SITE}about` }),
  webPage('Blogs', 'Blogs', { title: 'Blogs' }),
  webPage('ContactUs', 'Contact Us', { uri: `${WEB_SITE}contact` }),
  webPage('TnCScreen', 'Terms and Conditions', { uri: `${WEB_SITE}terms-of-use` }),
  {
    name: 'GeneralFAQScreen',
    screen: lazyCode(screens.GeneralFAQScreen),
    options: { headerShown: true, title: 'General FAQs' },
  },
  { name: 'Profile', screen: lazyCode(screens.Profile) },
  {
    name: 'BondsProfileScreen',
    screen: lazyCode(screens.BondsProfileScreen),
    options: { headerShown: true, title: 'My Profile' },
  },
  {
    name: 'BondOnboardingScreen',
    screen: lazyCode(screens.BondOnboardingScreen),
    options: { headerShown: true, title: 'Create Account' },
  },
  { name: 'UnlistedEquityScreen', screen: lazyCode(screens.UnlistedEquityScreen) },
  {
    name: 'UnlistedEquityAssetDetailsScreen',
    screen: lazyCode(screens.UnlistedEquityAssetDetailsScreen),
    options: { headerShown: true, title: '', gestureEnabled: false },
  },
  {
    name: 'PaymentModeScreen',
    screen: lazyCode(screens.PaymentModeScreen),
    options: { headerShown: true, title: 'Mode of Payment' },
  },
  {
    name: 'NEFTStepsScreen',
    screen: lazyCode(screens.NEFTStepsScreen),
    options: { headerShown: true, title: 'NEFT/RTGS Mode' },
  },
  {
    name: 'BondDetailsScreen',
    screen: lazyCode(screens.BondDetailsScreen),
    options: ASSET_PAGE,
  },
  {
    name: 'MldLandingScreen',
    screen: lazyCode(screens.MldLandingScreen),
    options: { headerShown: true, title: '' },
  },
  {
    name: 'MldAssetDetailsScreen',
    screen: lazyCode(screens.MldAssetDetailsScreen),
    options: ASSET_PAGE,
  },
  {
    name: 'IpoAssetDetailsScreen',
    screen: lazyCode(screens.IpoAssetDetailsScreen),
    options: ASSET_PAGE,
  },
  {
    name: 'RedemptionScreen',
    screen: lazyCode(screens.RedemptionScreen),
    options: { headerShown: true, title: '' },
  },
  { name: 'UpSwingScreen', screen: lazyCode(screens.UpSwingScreen) },
  { name: 'FDLandingScreen', screen: lazyCode(screens.FDLandingScreen) },
  {
    name: 'PortScreen',
    screen: lazyCode(screens.PortScreen),
    options: { headerShown: true, title: '', gestureEnabled: false },
  },
  {
    name: 'TransactionTimelineScreen',
    screen: lazyCode(screens.TransactionTimelineScreen),
    options: { headerShown: true, title: '' },
  },
  {
    name: 'ReportsScreen',
    screen: lazyCode(screens.ReportsScreen),
    options: { headerShown: true, title: 'Reports' },
  },
  {
    name: 'ReferralScreen',
    screen: lazyCode(screens.ReferralScreen),
    options: { headerShown: true, title: 'Refer & Rewards' },
  },
  {
    name: 'PreReferralScreen',
    screen: lazyCode(screens.ReferralScreen),
    options: { headerShown: true, title: 'Refer & Rewards' },
  },
  {
    name: 'FDReferralScreen',
    screen: lazyCode(screens.FDReferralScreen),
    options: { headerShown: true, title: 'Refer & Rewards' },
  },
  {
    name: 'MilestoneScreen',
    screen: lazyCode(screens.MilestoneScreen),
    options: { headerShown: true, title: 'Milestones' },
  },
  {
    name: 'MilestonePreviewScreen',
    screen: lazyCode(screens.MilestonePreviewScreen),
    options: { headerShown: true, title: '' },
    needs: 'isActive',
  },
  { name: 'USStocksScreen', screen: lazyCode(usStocksScreens.USStocksScreen) },
  { name: 'AccountSetupScreen', screen: lazyCode(usStocksScreens.AccountSetupScreen) },
  { name: 'BullionsScreen', screen: lazyCode(bullionScreens.BullionsScreen) },
  {
    name: 'BullionPortfolioScreen',
    screen: lazyCode(bullionScreens.BullionPortfolioScreen),
    options: { headerShown: true, title: '' },
  },
  { name: 'BullionsInvestmentScreen', screen: lazyCode(bullionScreens.BullionsInvestmentScreen) },
  { name: 'BullionsRedemptionScreen', screen: lazyCode(bullionScreens.BullionsRedemptionScreen) },
  {
    name: 'BullionsSIPInvestmentScreen',
    screen: lazyCode(bullionScreens.BullionsSIPInvestmentScreen),
  },
  {
    name: 'BullionProductDetailsScreen',
    screen: lazyCode(bullionScreens.BullionProductDetailsScreen),
  },
  {
    name: 'BullionsModifySIPInvestmentScreen',
    screen: lazyCode(bullionScreens.BullionsModifySIPInvestmentScreen),
  },
  { name: 'CashfreePaymentScreen', screen: lazyCode(bullionScreens.CashfreePaymentScreen) },
  { name: 'TransactionsScreen', screen: lazyCode(bullionScreens.TransactionsScreen) },
  { name: 'EmailOtpScreen', screen: lazyCode(screens.EmailOtpScreen), needs: 'email' },
  ...DEV_ROUTES,
];
