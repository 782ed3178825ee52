import { DEEP_LINKED_KEYS, LINK_DATA_KEY, PENDING_LINK_KEY } from '@/constants/deepLinkedKeys';
import { isOwnPage } from '@/platform/isOwnPage';
import { openLink } from '@/platform/links';
import { platformName } from '@/platform/platformName';
import { airship } from '@/platform/sdk/airship';
import { branch, isBranchLink, type LinkParameters } from '@/platform/sdk/branch';
import { cloudMessaging, type PushMessage } from '@/platform/sdk/cloudMessaging';
import { upswingSdk } from '@/platform/sdk/upswingSdk';
import { storage } from '@/platform/storage';
import { APP_SCHEMES, FD_PARTNER_LINK, LINK_PREFIXES } from '@/settings/links';
import { logError } from '@/utils/logError';
import { textOf } from '@/utils/readers';
import { safeDecodeURIComponent } from '@/utils/text';
import { CommonService } from './CommonService';
import { isSiteLink, type LinkedScreens, routeOfLink } from './linkedRoute';
import { openFdPartner } from './openFdPartner';
import { hasAccess, whenUnlocked } from './session/access';

export interface LinkingConfig extends LinkedScreens {
  /** The listener navigates to the link's screen. Returns the unsubscribe function. */
  subscribe(listener: (link: string) => void): () => void;
}

const logLinkError = (error: unknown) => logError('Opening a link (Error):', error);

/** Referral attribution is fixed at sign-up; links opened while signed in don't change it. */
const SIGN_UP_ONLY_KEYS: readonly string[] = ['ref_code', 'referrer_source'];

/** Stores a link's attribution parameters. Keys that the link lacks keep their stored values. */
async function saveDeeplinkData(
  parameters: Record<string, unknown>,
  isSignedIn: boolean,
): Promise<void> {
  const id = await upswingSdk.deviceId().catch(() => '');
  const record = { ...parameters, [platformName === 'android' ? 'aaid' : 'idfv']: id };
  await storage.setItem(LINK_DATA_KEY, JSON.stringify(record));
  for (const key of DEEP_LINKED_KEYS) {
    const value = textOf(parameters[key]);
    if (value && !(isSignedIn && SIGN_UP_ONLY_KEYS.includes(key)))
      await storage.setItem(key, value);
  }
}

/**
 * The non-Branch link that opened the app, if any. Its query stays encoded until it is parsed: a
 * "#" or "&" within a value would cut off the rest.
 */
const getPlainLink = (parameters: LinkParameters): string =>
  textOf(parameters['+non_branch_link']).replace(/^[^?]*/, safeDecodeURIComponent);

/** Branch links name a screen by a full link, or by what follows the app's scheme. */
const toFullLink = (path: string): string =>
  /^[a-z][\w+.-]*:/i.test(path) ? path : APP_SCHEMES[0] + path.replace(/^\/+/, '');

/** Subscribes to links that open the app: plain links, and Branch links with parameters. */
function onLink(isSignedIn: boolean, openPlain: (link: string) => unknown): () => void {
  const handleOpen = async (parameters: LinkParameters) => {
    const plain = getPlainLink(parameters);
    if (plain) return openPlain(plain);
    const path = isSignedIn && textOf(parameters.$deeplink_path);
    if (path) branch.openUrl(toFullLink(path)).catch(logLinkError);
    await saveDeeplinkData(CommonService.cleanObjectKeys(parameters), isSignedIn);
  };
  return branch.onOpenComplete((parameters) => {
    if (parameters && Object.keys(parameters).length > 0)
      handleOpen(parameters).catch(logLinkError);
  });
}

/** Whether the app has this page, perhaps only for users who are signed in, or for those who aren't. */
export function hasPage(link: string): boolean {
  const { PRE_LOGIN_LINKING_CONFIG, POST_LOGIN_LINKING_CONFIG } = DeeplinkService;
  return [PRE_LOGIN_LINKING_CONFIG, POST_LOGIN_LINKING_CONFIG].some(
    (linking) => isSiteLink(link, linking) || routeOfLink(link, linking) !== undefined,
  );
}

/** Phones pass every link to our websites on to the app, also to pages that only these have. */
const isOnlyOnWebsite = (link: string): boolean =>
  isOwnPage(link) && !isBranchLink(link) && !hasPage(link);

const isSignInLink = (link: string): boolean =>
  routeOfLink(link, DeeplinkService.PRE_LOGIN_LINKING_CONFIG)?.name === 'LoginScreen';

async function keepForSignIn(link: string, listener: (link: string) => void): Promise<void> {
  if (isOnlyOnWebsite(link)) await openLink(link);
  else if (isSignInLink(link)) listener(link);
  else await storage.setItem(PENDING_LINK_KEY, link);
}

async function openSignedOut(link: string, listener: (link: string) => void): Promise<void> {
  await storage.multiRemove([LINK_DATA_KEY, ...DEEP_LINKED_KEYS]);
  await keepForSignIn(link, listener);
}

/** Such as "app/home?a=b" or "?fsiList=c": neither has a scheme or a host. */
const PARTNER_PAGE = /^\/?([\w-]+([/?#]|$)|[?#])/;

async function openSignedIn(link: string, listener: (link: string) => void): Promise<void> {
  if (isOnlyOnWebsite(link)) return openLink(link);
  // Verification ends by remounting the home screen, which opens the stored link.
  if (!hasAccess()) return storage.setItem(PENDING_LINK_KEY, link);
  if (!FD_PARTNER_LINK || !link.startsWith(FD_PARTNER_LINK)) return listener(link);
  const [, target = ''] = link.split('&redirect=');
  const page = safeDecodeURIComponent(target);
  // Anybody can write a link, and the partner signs the user in.
  await openFdPartner(PARTNER_PAGE.test(page) ? encodeURIComponent(page) : '');
}

/** Subscribes to links, and to those of pushes that the user opens, now or to start the app. */
function onOpened(
  isSignedIn: boolean,
  openPlain: (link: string) => unknown,
  openPushed: (link: string) => Promise<unknown>,
): () => void {
  const follow = (link: unknown) => {
    const text = textOf(link);
    if (text) openPushed(text).catch(logLinkError);
  };
  const followPush = (message: PushMessage | null) => follow(message?.data?.url);
  const subscriptions = [
    onLink(isSignedIn, openPlain),
    cloudMessaging.onNotificationOpened(followPush),
    airship.onDeepLink(({ deepLink }) => follow(deepLink)),
  ];
  cloudMessaging.initialNotification().then(followPush, () => {});
  return () => {
    for (const unsubscribe of subscriptions) unsubscribe();
  };
}

export const DeeplinkService = {
  PRE_LOGIN_LINKING_CONFIG: {
    prefixes: LINK_PREFIXES,
    config: {
      screens: {
        AboutUs: 'about',
        LoginScreen: 'login',
        ContactUs: 'contact',
        TnCScreen: 'terms-of-use',
        LandingScreen: 'LandingScreen',
      },
      queryKeys: { LoginScreen: DEEP_LINKED_KEYS },
    },
    subscribe: (listener) =>
      onOpened(
        false,
        (link) => openSignedOut(link, listener),
        (link) => keepForSignIn(link, listener),
      ),
  } satisfies LinkingConfig,

  POST_LOGIN_LINKING_CONFIG: {
    prefixes: LINK_PREFIXES,
    config: {
      screens: {
        AboutUs: 'about',
        ContactUs: 'contact',
        TnCScreen: 'terms-of-use',
        Blogs: 'blog/:uri?',
        BondDetailsScreen: 'dazodazizaz-asset/:bondCode',
        IpoAssetDetailsScreen: 'dazodazizaz-asset/ipo/:assetCode',
        Profile: 'profile',
        HomeScreen: 'platform/:segment?',
        UserKyc: 'platform/#/duradovodur-erarovov',
        ReferralScreen: 'refer-dashboard/:segment?',
        UnlistedEquityAssetDetailsScreen: 'unlisted-shares/:assetCode/:category/:isin',
      },
    },
    subscribe: (listener) =>
      onOpened(
        true,
        (link) => whenUnlocked(() => openSignedIn(link, listener).catch(logLinkError)),
        branch.openUrl,
      ),
  } satisfies LinkingConfig,
};
