import { DEEP_LINKED_KEYS, LINK_DATA_KEY, WAITING_LINK_KEY } from '@/constants/deepLinkedKeys';
import { openUrl } from '@/platform/links';
import { platformName } from '@/platform/platformName';
import { airship } from '@/platform/sdk/airship';
import { branch, type LinkParameters } from '@/platform/sdk/branch';
import { cloudMessaging, type PushMessage } from '@/platform/sdk/cloudMessaging';
import { upswingSdk } from '@/platform/sdk/upswingSdk';
import { storage } from '@/platform/storage';
import { FD_PARTNER_LINK, LINK_PREFIXES, SHARE_DOCUMENTS } from '@/settings/links';
import { logError } from '@/utils/logError';
import { textOf } from '@/utils/readers';
import { decodeAddress } from '@/utils/text';
import { CommonService } from './CommonService';
import type { LinkedScreens } from './linkedRoute';
import { openFdPartner } from './openFdPartner';
import { hasAccess, whenUnlocked } from './session/access';

export interface LinkingConfig extends LinkedScreens {
  /** The listener opens the screen that a link names. Gives back what ends the subscription. */
  subscribe(listener: (link: string) => void): () => void;
}

const fail = (error: unknown) => logError('Opening a link (Error):', error);

/** Who signed up through which link is settled at the sign-up. */
const SETTLED_KEYS: readonly string[] = ['ref_code', 'referrer_source'];

/** Keeps what a link tells of its origin. A link that tells less leaves the rest as it was. */
async function saveDeeplinkData(
  parameters: Record<string, unknown>,
  isSignedIn: boolean,
): Promise<void> {
  const id = await upswingSdk.deviceId().catch(() => '');
  const record = { ...parameters, [platformName === 'android' ? 'aaid' : 'idfv']: id };
  await storage.setItem(LINK_DATA_KEY, JSON.stringify(record));
  for (const key of DEEP_LINKED_KEYS) {
    const value = textOf(parameters[key]);
    if (value && !(isSignedIn && SETTLED_KEYS.includes(key))) await storage.setItem(key, value);
  }
}

/**
 * The link that opened the app, where the link service only passes it on. Its query stays encoded
 * until it is parsed: a "#" or "&" within a value would cut off the rest.
 */
const plainLinkIn = (parameters: LinkParameters): string =>
  textOf(parameters['+non_branch_link']).replace(/^[^?]*/, decodeAddress);

/** Hears of every link that opens the app: a plain one, or one of the link service with parameters. */
function onLink(isSignedIn: boolean, openPlain: (link: string) => unknown): () => void {
  const follow = async (parameters: LinkParameters) => {
    const plain = plainLinkIn(parameters);
    if (plain) return openPlain(plain);
    const path = isSignedIn && textOf(parameters.$deeplink_path);
    if (path) branch.openUrl(path).catch(fail);
    await saveDeeplinkData(CommonService.cleanObjectKeys(parameters), isSignedIn);
  };
  return branch.onOpenComplete((parameters) => {
    if (parameters && Object.keys(parameters).length > 0) follow(parameters).catch(fail);
  });
}

async function keepForSignIn(link: string, listener: (link: string) => void): Promise<void> {
  await storage.multiRemove([LINK_DATA_KEY, ...DEEP_LINKED_KEYS]);
  if (link.includes('/login')) listener(link);
  else await storage.setItem(WAITING_LINK_KEY, link);
}

async function openSignedIn(link: string, listener: (link: string) => void): Promise<void> {
  // Verification ends on a new home screen, which opens the waiting link.
  if (!hasAccess()) return storage.setItem(WAITING_LINK_KEY, link);
  const isDocument = SHARE_DOCUMENTS.some((folder) => link.startsWith(folder));
  if (isDocument && link.includes('/documents/')) return openUrl(link);
  if (!FD_PARTNER_LINK || !link.startsWith(FD_PARTNER_LINK)) return listener(link);
  const [, target = ''] = link.split('&redirect=');
  return openFdPartner(encodeURIComponent(decodeAddress(target)));
}

const openInApp = (link: unknown) => {
  const text = textOf(link);
  if (text) branch.openUrl(text).catch(fail);
};
const openPush = (message: PushMessage | null) => openInApp(message?.data?.url);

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
    subscribe: (listener) => onLink(false, (link) => keepForSignIn(link, listener)),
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
    subscribe(listener) {
      const ends = [
        onLink(true, (link) => whenUnlocked(() => openSignedIn(link, listener).catch(fail))),
        cloudMessaging.onNotificationOpened(openPush),
        airship.onDeepLink(({ deepLink }) => openInApp(deepLink)),
      ];
      cloudMessaging.initialNotification().then(openPush, () => {});
      return () => {
        for (const end of ends) end();
      };
    },
  } satisfies LinkingConfig,
};
