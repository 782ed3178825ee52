/*
 * Builds the More tab's rows as plain data from the options alone, without reading the store or
 * the platform, so the same options give the same rows. Each row names an action: a local one for
 * the tab to carry out, or a screen to open. The common rows come first, then those for staff, and
 * a last filter removes what the platform doesn't offer.
 */
import type { ThirdPartyData } from '@/api/userRecords';
import type { IconName } from '@/assets/glyphs';
import type { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import type { Session } from '@/http/session';
import type { PlatformName } from '@/platform/platformName';
import type { RouteName } from '@/services/routeParams';
import { BLOG_URL, STAFF_EMAIL_MARKERS } from '@/settings/company';
import { ENVIRONMENTS } from '@/settings/environments';
import { normalizeSpaces } from '@/utils/text';

/** Actions handled by the More tab itself rather than by navigation. */
export type LocalAction =
  | 'Logout'
  | 'DeleteAccount'
  | 'Version'
  | 'RateUs'
  | 'ChangeServer'
  | 'FirebaseAppInstanceId'
  | 'PushNotificationToken';

export interface MoreMenuEntry {
  label: string;
  /** A second, smaller line. */
  label1?: string;
  icon: IconName;
  /** A local action, or the screen to open. */
  action: LocalAction | RouteName;
  /** The address of a web page. */
  uri?: string;
  /**
   * A key of `ANALYTICS_EVENTS`, not the event's value; rows without one have no event to report.
   */
  event?: keyof typeof ANALYTICS_EVENTS;
}

export interface MoreMenuOptions {
  /**
   * Null gives the same rows as a user without an email, so none for staff.
   */
  user: Session | null;
  /**
   * Its name goes before the account's name in the first row.
   */
  thirdPartyData: ThirdPartyData | null;
  /** Empty if not set in remote config. */
  blogUrl: string;
  version: string;
  platform: PlatformName;
  /** Base URL of the current API server. */
  server: string;
  installationId: string;
  pushToken: string;
}

/**
 * The legal and contact pages come from the production site, whichever API server is in use.
 */
const WEB_SITE = ENVIRONMENTS.PROD.web;

/** The rows of the More tab, from top to bottom. */
export function moreMenu(options: MoreMenuOptions): MoreMenuEntry[] {
  const { user, thirdPartyData, blogUrl, version, platform } = options;
  // `||` also skips a name that is empty after clean-up, so a KYC name of " . " gives way to the
  // account's name.
  const name = normalizeSpaces(thirdPartyData?.name) || normalizeSpaces(user?.name);
  // Without an email each marker gives undefined, and the user doesn't count as staff.
  const isStaff = STAFF_EMAIL_MARKERS.some((marker) => user?.email?.includes(marker));

  // The first row is never blank: with no name its label is "Profile", and `name &&` keeps the
  // second line from repeating that word. The blog's address falls back on `BLOG_URL` when remote
  // config gives an empty one.
  const rows: MoreMenuEntry[] = [
    {
      label: name || 'Profile',
      label1: name && 'Profile',
      icon: 'account-outline',
      action: 'Profile',
    },
    {
      label: 'Milestones',
      icon: 'star-check',
      action: 'MilestoneScreen',
      event: 'More_Milestones',
    },
    {
      label: 'Refer & Rewards',
      icon: 'account-multiple-outline',
      action: 'ReferralScreen',
      event: 'More_Refer',
    },
    { label: 'Reports', icon: 'file-document-multiple-outline', action: 'ReportsScreen' },
    { ...page('Blogs', 'notebook-outline', blogUrl || BLOG_URL), event: 'More_Blogs' },
    { label: 'General FAQs', icon: 'file-outline', action: 'GeneralFAQScreen' },
    page('Privacy Policy', 'shield-account-outline', `${WEB_SITE}privacy-policy/`),
    page('Terms and Conditions', 'file-document-outline', `${WEB_SITE}terms-of-use/`),
    page('Disclaimer', 'alert-octagon-outline', `${WEB_SITE}disclaimer`),
    page('About Us', 'fingerprint', `${WEB_SITE}about`),
    page('Contact Us', 'phone-outline', `${WEB_SITE}contact/`),
    { label: 'Logout', icon: 'logout', action: 'Logout' },
    { label: 'Delete Account', icon: 'delete-outline', action: 'DeleteAccount' },
    {
      label: version,
      label1: 'App Version',
      icon: 'cellphone-information',
      action: 'Version',
    },
    ...(isStaff ? staffRows(options) : []),
  ];
  // Only iOS keeps the deletion row. Filtering by action leaves the order of the other rows as it
  // is above.
  return rows.filter(({ action }) => action !== 'DeleteAccount' || platform === 'ios');
}

/**
 * The second lines carry the values themselves, so an empty token or id gives a row with an empty
 * second line, not a missing row.
 */
const staffRows = ({ server, installationId, pushToken }: MoreMenuOptions): MoreMenuEntry[] => [
  { label: 'Rate Us', icon: 'file-outline', action: 'RateUs' },
  { label: 'Server', label1: server, icon: 'database-outline', action: 'ChangeServer' },
  {
    label: 'Firebase App Instance Id',
    label1: installationId,
    icon: 'identifier',
    action: 'FirebaseAppInstanceId',
  },
  {
    label: 'Push Notification Token',
    label1: pushToken,
    icon: 'code-json',
    action: 'PushNotificationToken',
  },
];

/**
 * `moreMenu` is written above this constant but may use it, because it runs only after the module
 * has loaded. A call during loading would throw.
 */
const page = (label: string, icon: IconName, uri: string): MoreMenuEntry => ({
  label,
  icon,
  action: 'MarketingWebViewScreen',
  uri,
});
