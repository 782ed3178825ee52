/**
 * Collects the analytics events of the app in one table, so that callers refer to a key and the
 * name that is sent stands in a single place. Each entry is built by the same small helper from a
 * name and a description. The key and the name can differ: sign_up_complete sends
 * "SignupComplete", and unlisted_Payment_done sends "US_Payment_Done". Changing a key therefore
 * affects only the code, while changing a name splits the figures of a report into an old and a
 * new event.
 */
interface EventEntry {
  /** The name that is sent. Callers append a suffix to names that end in "_". */
  eventName: string;
  /**
   * Says in words what has happened, which the name alone can hide. For example,
   * neft_payment_complete means that a bank transfer was chosen, not that money has arrived, and
   * payment_scheduled means that a coupon schedule was opened. US_Payment_Failed concerns unlisted
   * shares, but Home_USStocksCard concerns US stocks. Payments are split by product too:
   * payment_success covers bond orders, FD_PaymentSuccess deposits and US_Payment_Done unlisted
   * shares, so a total has to add them up. For names that end in "_", the description also says
   * what the caller appends.
   */
  eventDescription: string;
}

/**
 * The declared return type widens every name to string. The "as const" on the table therefore
 * makes its keys readonly and known to the compiler, but does not turn the names into literal
 * types. Whether a suffix is needed depends on the name, not on the key:
 * Home_FD_View_Details_Product_Code holds "Home_FD_View_Details_", and with the product code "X1"
 * it is sent as "Home_FD_View_Details_X1". Prefixes can overlap: a report that filters on
 * "US_Listing_Page_" also catches the names that start with "US_Listing_Page_View_Details_".
 */
const event = (eventName: string, eventDescription: string): EventEntry => ({
  eventName,
  eventDescription,
});

/** Reports depend on the event names, so some keep an older name than their key. */
export const ANALYTICS_EVENTS = {
  screen_view: event('screen_view', 'A screen was shown'),
  clicked_viewdetails: event(
    'clicked_viewdetails',
    'The details of an asset were opened from its card',
  ),
  investment_initiated: event('investment_initiated', '"Invest now" was pressed on a bond\'s page'),
  investment_overview: event('investment_overview', 'The overview of a bond order was confirmed'),
  payment_initiated: event('payment_initiated', 'The payment of a bond order was opened'),
  payment_success: event('payment_success', 'A bond order was paid'),
  payment_failed: event('payment_failed', 'The payment of a bond order failed'),
  kivo_payment_success: event(
    'KIVO_PAYMENT_SUCCESS',
    'A bond order for the sister platform was paid',
  ),
  kivo_payment_failed: event(
    'KIVO_PAYMENT_FAILED',
    'The payment of a bond order for the sister platform failed',
  ),
  unlisted_Payment_done: event('US_Payment_Done', 'An order of unlisted shares was paid'),
  payment_selected: event('payment_selected', 'A payment method for a bond was chosen'),
  neft_payment_complete: event(
    'neft_payment_complete',
    'A bank transfer was chosen to pay for a bond',
  ),
  email_mobile_verified: event(
    'email_mobile_verified',
    'A missing e-mail address or phone number was verified',
  ),
  kyc_banner_clicked: event('kyc_banner_clicked', "The KYC banner was pressed on a bond's page"),
  kyc_button_clicked: event('kyc_button_clicked', '"Invest now" was pressed without a valid KYC'),
  units_added: event('units_added', 'The units of a bond order were raised'),
  payment_scheduled: event('payment_scheduled', 'The coupon schedule of a bond was opened'),
  sign_up_complete: event('SignupComplete', 'A new user has signed up'),
  Signup_Gmail: event('SocialSignupTrigger', 'Signing up with Google was started'),
  Signup_manual_email: event(
    'ManualSignUpEmail',
    'An e-mail address was typed in while signing up',
  ),
  Signup_manual_email_OTP: event(
    'ManualSignupEmailOtpComplete',
    'The code sent to a typed e-mail address was right',
  ),
  negative_sign_up: event('NEGATIVE_SIGNUP', "A new user doesn't want to invest yet"),
  positive_sign_up: event('POSITIVE_SIGNUP', 'A new user has chosen what to invest in'),
  referrer_source: event('REFERRER_SOURCE', 'Where a new user came from'),
  bid_series_selected: event('bid_series_selected', 'The series of a public issue were chosen'),
  details_entered: event('details_entered', 'The details of a bid were entered'),
  bid_confirmed: event('bid_confirmed', 'A bid was confirmed'),
  bid_subscribed: event('bid_subscribed', 'A bid was subscribed'),
  bid_offline: event('bid_offline', 'Bidding on paper was chosen'),
  ipo_series_option: event(
    'ipo_series_option',
    'The series of a public issue were filtered by coupon',
  ),
  StoryClick: event('StoryClick', 'A story was opened'),
  FD_Tab_Click: event('FD_Tab_Click', 'The tab of fixed deposits was opened'),
  FD_ViewMore_Click: event(
    'FD_ViewMore_Click',
    'More fixed deposits were requested on the home page',
  ),
  FD_CalculateNowHome_ButtonClick: event(
    'FD_CalculateNowHome_ButtonClick',
    'The deposit calculator was opened on the home page',
  ),
  FD_BookFD_ButtonClick: event('FD_BookFD_ButtonClick', '"Book FD" was pressed'),
  FD_ViewDetails_ButtonClick: event(
    'FD_ViewDetails_ButtonClick',
    'The details of a deposit were opened',
  ),
  FD_BookFDNow_ButtonClick: event(
    'FD_BookFDNow_ButtonClick',
    '"Book now" was pressed on a deposit\'s page',
  ),
  FD_PaymentSuccess: event('FD_PaymentSuccess', 'A deposit was paid'),
  FD_InvestmentDone: event('FD_InvestmentDone', 'A deposit was booked'),
  FD_VideoKYCDone: event('FD_VideoKYCDone', 'The video KYC of a deposit was done'),
  FD_Referral_ShareButtonClick: event(
    'FD_Referral_ShareButtonClick',
    'The link that refers friends to deposits was shared',
  ),
  FD_Referral_InviteButtonClick: event(
    'FD_Referral_InviteButtonClick',
    'Friends were invited to deposits',
  ),
  FD_Listing_Page_View_Details_Product_Code: event(
    'FD_Listing_Page_View_Details_',
    'A deposit was opened from the list; the product code follows',
  ),
  FD_Listing_Page_FD_TaxSaving: event(
    'FD_Listing_Page_FD_TaxSaving',
    'The tax-saving deposits of the list were opened',
  ),
  Bonds_Tab_Click: event('Bonds_Tab_Click', 'The tab of bonds was opened'),
  Bonds_ViewMore_Click: event('Bonds_ViewMore_Click', 'More bonds were requested on the home page'),
  Bonds_Referral_ShareButtonClick: event(
    'Bonds_Referral_ShareButtonClick',
    'The link that refers friends to bonds was shared',
  ),
  Bonds_Referral_InviteButtonClick: event(
    'Bonds_Referral_InviteButtonClick',
    'Friends were invited to bonds',
  ),
  CB_Listing_Page_View_Details_Product_Code: event(
    'CB_Listing_Page_View_Details_',
    'A bond was opened from the list; the product code follows',
  ),
  US_Payment_Failed: event('US_Payment_Failed', 'The payment of unlisted shares failed'),
  US_GetStarted_Click: event(
    'US_GetStarted_Click',
    '"Get started" was pressed on the page of unlisted shares',
  ),
  US_Listing_Page_View_Details_Product_Code: event(
    'US_Listing_Page_View_Details_',
    'An unlisted share was opened from the list; its code follows',
  ),
  US_Listing_Page_Section: event(
    'US_Listing_Page_',
    'A section of the unlisted shares was opened; its name follows',
  ),
  US_Asset_Page_StaggeredLink_Product_Code: event(
    'US_Asset_Page_StaggeredLink_',
    'The prices by quantity of an unlisted share were opened; its code follows',
  ),
  US_Asset_Page_Invest_Now_Product_Code: event(
    'US_Asset_Page_Invest_Now_',
    '"Invest now" was pressed on an unlisted share\'s page; its code follows',
  ),
  US_Asset_Page_Intent_Product_Code: event(
    'US_Asset_Page_Intent_',
    'Interest in an unlisted share was shown; its code follows',
  ),
  US_Transaction_Risk_Close: event(
    'US_Transaction_Risk_Close',
    'The risks of unlisted shares were closed',
  ),
  US_Transaction_Risk_Invest: event(
    'US_Transaction_Risk_Invest',
    'The risks of unlisted shares were accepted',
  ),
  US_Transaction_Digiopopup_Proceed: event(
    'US_Transaction_Digiopopup_Proceed',
    'Signing an order of unlisted shares was started',
  ),
  US_Transaction_Digiopopup_Close: event(
    'US_Transaction_Digiopopup_Close',
    'Signing an order of unlisted shares was postponed',
  ),
  US_KYC_DocumentUpload_Click_Digilocker: event(
    'US_KYC_DocumentUpload_Click_Digilocker',
    'The address is proved through DigiLocker',
  ),
  US_KYC_DocumentUpload_Click_Manual: event(
    'US_KYC_DocumentUpload_Click_Manual',
    'The address is proved by uploaded documents',
  ),
  US_KYC_BankValidate_Click_Pennydrop: event(
    'US_KYC_BankValidate_Click_Pennydrop',
    'The bank account is verified by a small deposit',
  ),
  US_KYC_BankValidate_Click_Upload: event(
    'US_KYC_BankValidate_Click_Upload',
    'The bank account is verified by an uploaded document',
  ),
  Home_US_View_Details_Product_Code: event(
    'Home_US_View_Details_',
    'An unlisted share was opened on the home page; its code follows',
  ),
  Home_PreIPOCard: event(
    'Home_PreIPOCard',
    'The card of unlisted shares was pressed on the home page',
  ),
  Home_FDCard: event('Home_FDCard', 'The card of fixed deposits was pressed on the home page'),
  Home_USStocksCard: event(
    'Home_USStocksCard',
    'The card of US stocks was pressed on the home page',
  ),
  Home_CBCard: event('Home_CBCard', 'The card of bonds was pressed on the home page'),
  Home_MLDCard: event(
    'Home_MLDCard',
    'The card of market-linked debentures was pressed on the home page',
  ),
  Home_TalkToExpert: event('Home_TalkToExpert', 'A call with an expert was requested'),
  Home_FD_TaxSaving: event(
    'Home_FD_TaxSaving',
    'The tax-saving deposits were opened on the home page',
  ),
  Home_CB_View_Details_Product_Code: event(
    'Home_CB_View_Details_',
    'A bond was opened on the home page; the product code follows',
  ),
  Home_FD_View_Details_Product_Code: event(
    'Home_FD_View_Details_',
    'A deposit was opened on the home page; the product code follows',
  ),
  Home_Refer: event('Home_Refer', 'Referring friends was pressed on the home page'),
  App_HomeBanner: event('App_HomeBanner', 'A banner of the home page was pressed'),
  Home_Video: event('Home_Video', 'A video was opened'),
  Home_Blog: event('Home_Blog', 'A blog entry was opened'),
  Home_Profile: event('Home_Profile', 'The profile was opened from the header'),
  Home_Viewall_US: event('Home_Viewall_US', 'All unlisted shares were requested on the home page'),
  Home_Viewall_US_Basket: event(
    'Home_Viewall_US_Basket',
    'All baskets of unlisted shares were requested on the home page',
  ),
  Home_Viewall_FD: event('Home_Viewall_FD', 'All deposits were requested on the home page'),
  Home_Viewall_Bonds: event('Home_Viewall_Bonds', 'All bonds were requested on the home page'),
  Home_BrowseFAQ: event('Home_BrowseFAQ', 'The FAQs were opened on the home page'),
  Home_CallSupport: event('Home_CallSupport', 'Support was called from the home page'),
  Home_Emailus: event('Home_Emailus', 'Support was e-mailed from the home page'),
  More_Refer: event('More_Refer', 'Referring friends was opened in the menu'),
  More_Blogs: event('More_Blogs', 'The blog was opened in the menu'),
  More_Milestones: event('More_Milestones', 'The milestones were opened in the menu'),
  Milestone_Topcard_Click: event(
    'Milestone_Topcard_Click',
    'The card above the milestones was pressed',
  ),
  Milestone_Badge_Click: event('Milestone_Badge_Click', "A milestone's badge was opened"),
  Milestons_Bage_Page_ActionButton: event(
    'Milestons_Bage_Page_ActionButton',
    "The button on a badge's page was pressed",
  ),
  NavigationBottom_Tab: event(
    'NavigationBottom_',
    'A tab at the bottom was pressed; its label follows',
  ),
  Docvault_Back_From_: event(
    'Docvault_Back_From_',
    'The KYC is about to be left; the screen it was opened from follows',
  ),
  Docvault_Back_Continue: event('Docvault_Back_Continue', 'The user chose to continue the KYC'),
  Docvault_Back_Discontinue: event('Docvault_Back_Discontinue', 'The KYC was left'),
  Post_Payment_Cross: event('Post_Payment_Cross', 'The message after a payment was closed'),
  Post_Payment_Refer_WA: event(
    'Post_Payment_Refer_WA',
    'The message after a payment was shared through WhatsApp',
  ),
  Post_Payment_Refer_OA: event(
    'Post_Payment_Refer_OA',
    'The message after a payment was shared through another app',
  ),
  Post_Payment_Refer_Copy: event(
    'Post_Payment_Refer_Copy',
    'The link in the message after a payment was copied',
  ),
  Post_Payment_View_Details_: event(
    'Post_Payment_View_Details',
    'The order was opened from the message after its payment',
  ),
  US_Asset_Page_Back: event('US_Asset_Page_Back', "An unlisted share's page is about to be left"),
  US_Asset_Page_Back_Continue: event(
    'US_Asset_Page_Back_Continue',
    "The user chose to stay on an unlisted share's page",
  ),
  US_Asset_Page_Back_Discontinue: event(
    'US_Asset_Page_Back_Discontinue',
    "An unlisted share's page was left",
  ),
  InApp_Popup_Discontinue: event('InApp_Popup_Discontinue', 'An in-app notification was declined'),
  InApp_Popup_Continue: event('InApp_Popup_Continue', 'An in-app notification was followed'),
  InApp_Popup_Cross: event('InApp_Popup_Cross', 'An in-app notification was closed'),
} as const;
