import type { RouteProp } from '@react-navigation/native';
import type { Session } from '@/http/session';

/** Which code the screen takes, and what it is for. */
export type OtpAction =
  | 'PHONE_SIGNUP_WITH_OTP'
  | 'PHONE_LOGIN_WITH_OTP'
  | 'VERIFY_PHONE'
  | 'EMAIL_SIGNUP_WITH_OTP'
  | 'EMAIL_LOGIN_WITH_OTP'
  | 'VERIFY_EMAIL';

interface WebPageParams {
  uri: string;
  title?: string;
}

/**
 * The parameters that each screen takes. They may hold functions and the user's data: they stay in
 * memory, out of the browser's address and out of analytics.
 */
export type RouteParams = {
  LandingScreen: undefined;
  /** Also takes what a link tells of its origin. */
  LoginScreen: { [key: string]: string | undefined } | undefined;
  VerifyOtpScreen: { action: OtpAction; mobile?: string; cCode?: string; email?: string };
  UpdateContactDetailsScreen: { session: Session; action?: 'VERIFY_EMAIL' | 'VERIFY_PHONE' };
  EmailOtpScreen: { name: string; email: string; phone: string; sessionVerification?: boolean };
  LoginQuestionsScreen: { name?: string } | undefined;
  /**
   * `segment` names the tab on show; without it, home. With `inAppReview` the user may be asked how
   * they like the app.
   */
  HomeScreen: { session?: Session; segment?: string; inAppReview?: boolean } | undefined;
  MarketingWebViewScreen: WebPageParams;
  AboutUs: WebPageParams;
  ContactUs: WebPageParams;
  TnCScreen: WebPageParams;
  /** `uri` is the last part of a post's address; without it the blog's front page opens. */
  Blogs: Partial<WebPageParams>;
  /** `productType` names the tab on show. */
  GeneralFAQScreen: { productType?: string } | undefined;
  Profile: undefined;
  ShowcaseScreen: undefined;
};

export type RouteName = keyof RouteParams;
export type RouteOf<Name extends RouteName> = RouteProp<RouteParams, Name>;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}
