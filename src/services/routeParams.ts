import type { RouteProp } from '@react-navigation/native';
import type { Ref } from 'react';
import type { View } from 'react-native';
import type { OfferConfig } from '@/api/bondRecords';
import type { BullionTransactionItem, PartnerId } from '@/api/bullionRecords';
import type { FdTransaction } from '@/api/FdService';
import type {
  UnlistedEquityAsset,
  UnlistedOrderDetails,
  UnlistedTransaction,
} from '@/api/unlistedRecords';
import type { ThirdPartyData, UserDocument } from '@/api/userRecords';
import type { DEEP_LINKED_KEYS } from '@/constants/deepLinkedKeys';
import type { TabName } from '@/constants/tabNames';
import type { Session } from '@/http/session';
import type { TransferAccount } from './payments/payment';

/** Parameters of a route that can also be opened without any. */
type Optional<Params> = Partial<Params> | undefined;

/** The flow that an OTP belongs to. */
export type OtpAction =
  | 'PHONE_SIGNUP_WITH_OTP'
  | 'PHONE_LOGIN_WITH_OTP'
  | 'VERIFY_PHONE'
  | 'EMAIL_SIGNUP_WITH_OTP'
  | 'EMAIL_LOGIN_WITH_OTP'
  | 'VERIFY_EMAIL';

type AttributionParams = Record<(typeof DEEP_LINKED_KEYS)[number], string>;

type AuthRoutes = {
  LandingScreen: undefined;
  LoginScreen: Optional<AttributionParams & { navigatedFrom: 'landing' }>;
  VerifyOtpScreen: { action: OtpAction; mobile?: string; cCode?: string; email?: string };
  UpdateContactDetailsScreen: { session: Session; action?: 'VERIFY_EMAIL' | 'VERIFY_PHONE' };
  EmailOtpScreen: { name: string; email: string; phone: string; sessionVerification?: boolean };
  LoginQuestionsScreen: Optional<{ name: string }>;
};

type HomeRoutes = {
  HomeScreen: Optional<{
    /** The selected tab, "home" by default. Links can send any text. */
    segment: TabName;
    /** Requests an app rating when the tab changes; set after a purchase. */
    inAppReview: boolean;
    /** The metal that the gold and portfolio tabs select first. */
    productCode: string;
    session: Session;
  }>;
};

type KycRoutes = {
  UserKyc: Optional<{ source: 'usstocks' }>;
  Preview: {
    tpdData: ThirdPartyData | null;
    userDocs: UserDocument[];
    initialStep?: 'PAN_VERIFICATION' | 'ADDRESS_VERIFICATION' | 'BANK_VERIFICATION' | 'LINK_DEMAT';
  };
};

interface OfferParams {
  appConf?: OfferConfig;
  /** Hides the offer for new users on a bond's page. */
  isInvestedUser?: boolean;
}

/** Bonds, market-linked debentures and public issues. `refresh` reloads a page on every focus. */
type DebtRoutes = {
  BondDetailsScreen: OfferParams & { bondCode: string; refresh?: boolean };
  RedemptionScreen: { assetCode: string; assetType?: string };
  MldLandingScreen: Optional<{ assetCode: string }>;
  MldAssetDetailsScreen: OfferParams & { assetCode: string; refresh?: boolean };
  IpoAssetDetailsScreen: OfferParams & { assetCode: string };
};

interface SharePaymentParams {
  assetDetails: UnlistedEquityAsset;
  units: number;
  /** In rupees. */
  amount: number;
  /** `EquityConsentModal` opens the payment without an order, so without these two. */
  orderId?: string;
  isin?: string;
  /** Shows the success sheet on the share's page. */
  setShowPaymentSuccess(show: boolean): void;
}

type UnlistedEquityRoutes = {
  UnlistedEquityScreen: undefined;
  UnlistedEquityAssetDetailsScreen: {
    isin: string;
    assetCode: string;
    /** Normally a `ShareCategory`, but empty when unknown, and links can send any text. */
    category: string;
  };
  PaymentModeScreen: SharePaymentParams & {
    userKycData?: ThirdPartyData | null;
    /** Reloads the share's page. */
    refresh(): void;
  };
  NEFTStepsScreen: SharePaymentParams & {
    virtualAccountDetails: readonly TransferAccount[];
    paymentMode?: 'neft';
    /** A record, despite its name. */
    fetchOrderDetails?: UnlistedOrderDetails;
  };
};

type FdRoutes = {
  FDLandingScreen: undefined;
  UpSwingScreen: { assetCode: string };
};

type BullionRoutes = {
  BullionsScreen: Optional<{ productCode: string }>;
  BullionPortfolioScreen: Optional<{ productCode: string }>;
  BullionsInvestmentScreen: { mode: 'one-time' };
  /** "redeem" is physical delivery. */
  BullionsRedemptionScreen: { mode: 'sell' | 'redeem'; productCode: string };
  /** A plan's `interval_type`, such as "week". */
  BullionsSIPInvestmentScreen: Optional<{ mode: string }>;
  BullionsModifySIPInvestmentScreen: { mode: 'daily' | 'weekly' | 'monthly' };
  BullionProductDetailsScreen: { subscriptionId: PartnerId };
  CashfreePaymentScreen: undefined;
  TransactionsScreen: { transactions: BullionTransactionItem[]; title?: string };
};

type UsStocksRoutes = {
  USStocksScreen: undefined;
  AccountSetupScreen: Optional<{
    /** Called once the account has been opened, just before the screen closes. */
    navigationCallback(result: { refresh: boolean }): void;
  }>;
};

type PortfolioRoutes = {
  PortScreen:
    | { type: 'fd'; transactions: FdTransaction[]; sectionRef?: Ref<View> }
    | { type?: undefined; transactions: UnlistedTransaction[] };
  TransactionTimelineScreen: { transactions: UnlistedTransaction[] };
  ReportsScreen: undefined;
};

/** The screen reads none of these. */
type ReferralParams = Optional<{
  segment: string;
  unlistedEquityList: readonly UnlistedEquityAsset[];
  setPortfolioType(type: string): void;
}>;

export interface BadgeParams {
  title?: string;
  description?: string;
  isActive?: boolean;
  activeIcon?: string;
  inActiveIcon?: string;
  animationIcon?: string;
  /** Where the badge can be earned. The server names the route, so it may be unknown. */
  screen?: string;
  segment?: string;
}

type ReferralRoutes = {
  ReferralScreen: ReferralParams;
  PreReferralScreen: ReferralParams;
  FDReferralScreen: undefined;
  MilestoneScreen: undefined;
  MilestonePreviewScreen: BadgeParams | undefined;
};

type ProfileWebViewParams = Optional<{
  /** Selects the document vault instead of the web profile. */
  endpoint: string;
  /** Ignored: the screen builds its own URL. */
  url: string;
  /** The first of these three that is set decides where back leads: a bond, an MLD or a tab. */
  bondCode: string;
  assetCode: string;
  segment: TabName;
}>;

type ProfileRoutes = {
  Profile: undefined;
  BondsProfileScreen: undefined;
  BondOnboardingScreen: Optional<{ docType: 'pan' | 'demat' | 'address' | 'bank' }>;
  ProfileWebViewScreen: ProfileWebViewParams;
  DocVault: ProfileWebViewParams;
};

interface WebPageParams {
  uri: string;
  title?: string;
}

type MoreRoutes = {
  MarketingWebViewScreen: WebPageParams;
  /** These three have a default `uri` in the route table. */
  AboutUs: Optional<WebPageParams>;
  ContactUs: Optional<WebPageParams>;
  TnCScreen: Optional<WebPageParams>;
  /** `uri` is a post's slug; without it the blog's front page opens. */
  Blogs: Partial<WebPageParams>;
  /** `productType` selects the first tab. */
  GeneralFAQScreen: Optional<{ productType: 'unlistedEquities' | 'fd' | 'bullion' }>;
};

/**
 * The parameters of every route. They can hold functions and personal data, so they must stay out of
 * the browser's URL and out of analytics. A route that the server names is opened unchecked.
 */
export type RouteParams = AuthRoutes &
  HomeRoutes &
  KycRoutes &
  DebtRoutes &
  UnlistedEquityRoutes &
  FdRoutes &
  BullionRoutes &
  UsStocksRoutes &
  PortfolioRoutes &
  ReferralRoutes &
  ProfileRoutes &
  MoreRoutes & { ShowcaseScreen: undefined };

export type RouteName = keyof RouteParams;
export type RouteOf<Name extends RouteName> = RouteProp<RouteParams, Name>;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}
