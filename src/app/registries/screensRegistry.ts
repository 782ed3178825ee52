/** Lazy loaders for the screens, by name. */
export const screensRegistry = {
  LandingScreen: async () => (await import('@/screens/auth/landing/LandingScreen')).LandingScreen,
  PhoneLoginScreen: async () =>
    (await import('@/screens/auth/login/PhoneLoginScreen')).PhoneLoginScreen,
  VerifyOtpScreen: async () =>
    (await import('@/screens/auth/verifyOtp/VerifyOtpScreen')).VerifyOtpScreen,
  UpdateContactDetailsScreen: async () =>
    (await import('@/screens/auth/contactDetails/UpdateContactDetailsScreen'))
      .UpdateContactDetailsScreen,
  EmailOtpScreen: async () =>
    (await import('@/screens/auth/emailOtp/EmailOtpScreen')).EmailOtpScreen,
  QuestionsScreens: async () =>
    (await import('@/screens/auth/survey/QuestionsScreen')).QuestionsScreen,
  AppHomeScreen: async () => (await import('@/screens/home/AppHomeScreen')).AppHomeScreen,
  BondDetailsScreen: async () =>
    (await import('@/screens/bonds/details/BondDetailsScreen')).BondDetailsScreen,
  RedemptionScreen: async () =>
    (await import('@/screens/bonds/redemption/RedemptionScreen')).RedemptionScreen,
  MldLandingScreen: async () =>
    (await import('@/screens/mld/landing/MldLandingScreen')).MldLandingScreen,
  MldAssetDetailsScreen: async () =>
    (await import('@/screens/mld/details/MldAssetDetailsScreen')).MldAssetDetailsScreen,
  IpoAssetDetailsScreen: async () =>
    (await import('@/screens/ipo/IpoAssetDetailsScreen')).IpoAssetDetailsScreen,
  UserKyc: async () => (await import('@/screens/kyc/wizard/UserKyc')).UserKyc,
  Preview: async () => (await import('@/screens/kyc/preview/PreviewScreen')).PreviewScreen,
  UnlistedEquityScreen: async () =>
    (await import('@/screens/unlistedEquity/listing/UnlistedEquityScreen')).UnlistedEquityScreen,
  UnlistedEquityAssetDetailsScreen: async () =>
    (await import('@/screens/unlistedEquity/details/UnlistedEquityAssetDetailsScreen'))
      .UnlistedEquityAssetDetailsScreen,
  PaymentModeScreen: async () =>
    (await import('@/screens/unlistedEquity/payment/PaymentModeScreen')).PaymentModeScreen,
  NEFTStepsScreen: async () =>
    (await import('@/screens/unlistedEquity/payment/neft/NEFTStepsScreen')).NEFTStepsScreen,
  UpSwingScreen: async () => (await import('@/screens/fd/details/UpSwingScreen')).UpSwingScreen,
  FDLandingScreen: async () =>
    (await import('@/screens/fd/landing/FDLandingScreen')).FDLandingScreen,
  PortScreen: async () => (await import('@/screens/portfolio/transactions/PortScreen')).PortScreen,
  TransactionTimelineScreen: async () =>
    (await import('@/screens/portfolio/transactions/PortScreen')).PortScreen,
  ReportsScreen: async () =>
    (await import('@/screens/portfolio/reports/ReportsScreen')).ReportsScreen,
  ReferralScreen: async () => (await import('@/screens/referral/ReferralScreen')).ReferralScreen,
  FDReferralScreen: async () =>
    (await import('@/screens/referral/fd/FDReferralScreen')).FDReferralScreen,
  MilestoneScreen: async () =>
    (await import('@/screens/referral/milestones/MilestoneScreen')).MilestoneScreen,
  MilestonePreviewScreen: async () =>
    (await import('@/screens/referral/milestones/MilestonePreviewScreen')).MilestonePreviewScreen,
  ProfileWebViewScreen: async () =>
    (await import('@/screens/more/ProfileWebViewScreen')).ProfileWebViewScreen,
  LandingScreenWebView: async () =>
    (await import('@/screens/more/legacy/LandingScreenWebView')).LandingScreenWebView,
  MarketingWebViewScreen: async () =>
    (await import('@/screens/more/MarketingWebViewScreen')).MarketingWebViewScreen,
  GeneralFAQScreen: async () => (await import('@/screens/more/GeneralFAQScreen')).GeneralFAQScreen,
  BondsProfileScreen: async () =>
    (await import('@/screens/profile/bondAccount/BondsProfileScreen')).BondsProfileScreen,
  BondOnboardingScreen: async () =>
    (await import('@/screens/profile/bondAccount/BondOnboardingScreen')).BondOnboardingScreen,
  Profile: async () => (await import('@/screens/profile/Profile')).Profile,
};
