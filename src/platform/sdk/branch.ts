import { isSandbox } from '@/settings/build';
import { APP_SCHEMES, LINK_DOMAINS } from '@/settings/links';
import { createEmitter } from '@/utils/createEmitter';
import { getInitialUrl, onIncomingLink } from '../openUrl';
import { addDeviceControls, simulatedSetting } from '../simulator/deviceControls';
import { recordEvent } from '../simulator/sentEvents';
import { standIn } from '../simulator/standIn';
import { isWebUrl } from '../views/webUrl';
import { realSdks } from './realSdks';

/** A non-Branch link arrives in "+non_branch_link". */
export type LinkParameters = Record<string, unknown>;

export interface BranchSdk {
  /** Called for every Branch link that opens the app, including the launch link. */
  onLink(listener: (parameters: LinkParameters) => void): () => void;
  /** Handles a Branch link as if it had been opened from outside the app. */
  followLink(link: string): Promise<void>;
  /** The parameters of the link that led to the install; empty if there was none. */
  firstReferringParameters(): Promise<LinkParameters>;
  setIdentity(userId: string): Promise<void>;
  logout(): Promise<void>;
  logEvent(event: {
    name: string;
    alias: string;
    customData: Record<string, string>;
  }): Promise<void>;
}

export interface Branch extends Omit<BranchSdk, 'onLink' | 'followLink'> {
  /** Emits the launch link. Android can relaunch the app within the same process. */
  start(): Promise<void>;
  /** Called for every link that opens the app, including the launch link. */
  onOpenComplete(listener: (parameters: LinkParameters | undefined) => void): () => void;
  /** Handles the link as if it had been opened from outside the app. */
  openUrl(link: string): Promise<void>;
}

const opened = createEmitter<LinkParameters | undefined>();
const firstParameters = simulatedSetting<LinkParameters>('referral', {});
/** Set by the sandbox's page of a Branch link, which then opens the app. */
const clickedLink = simulatedSetting<{ link: string; parameters: LinkParameters } | null>(
  'clickedLink',
  null,
);
/** Links that nobody listened for yet. */
const pending: LinkParameters[] = [];

function deliver(parameters: LinkParameters): void {
  if (opened.hasListeners) opened.emit(parameters);
  else pending.push(parameters);
}

/** With parameters, it simulates a Branch link. */
function open(link: string, parameters?: LinkParameters): void {
  const linkData = parameters
    ? { ...parameters, '+clicked_branch_link': true, '~referring_link': link }
    : { '+clicked_branch_link': false, '+non_branch_link': link };
  if (parameters && Object.keys(firstParameters.get()).length === 0) firstParameters.set(linkData);
  deliver(linkData);
}
addDeviceControls({ openLink: open });

const sdk = standIn<BranchSdk>('Branch', realSdks.branch, {
  onLink: () => () => {},
  followLink: async () => {},
  firstReferringParameters: async () => firstParameters.get(),
  async setIdentity(userId) {
    recordEvent('Branch', 'identity', { userId });
  },
  async logout() {
    recordEvent('Branch', 'logout');
  },
  async logEvent({ name, customData }) {
    recordEvent('Branch', name, customData);
  },
});
let isListening = false;

/**
 * Branch's web pages open the app as `dazodazizaz://open?_branch_referrer=…&link_click_id=…`, with the link's
 * own path if it has one. On Android, the SDK removes the id once it has read it.
 */
export const isBranchLink = (link: string): boolean =>
  LINK_DOMAINS.some((domain) => link.startsWith(domain)) ||
  /[?&](link_click_id|_branch_referrer)=/.test(link) ||
  APP_SCHEMES.some((scheme) => link.startsWith(`${scheme}open`));

/** Payments and sign-ins return to the app by schemes of their own, which open nothing. */
const isOwnLink = (link: string): boolean =>
  isWebUrl(link) || APP_SCHEMES.some((scheme) => link.startsWith(scheme));

/** The SDK reports plain links as well, but only after a request to its host. */
function openPlain(link: string): void {
  if (isOwnLink(link) && !isBranchLink(link)) open(link);
}
onIncomingLink(openPlain);

export const branch: Branch = {
  ...sdk,
  async start() {
    const link = await getInitialUrl().catch(() => null);
    if (!isListening) sdk.onLink(deliver); // only now, since the SDK changes that link
    isListening = true;
    if (link) openPlain(link);
    const clicked = isSandbox && clickedLink.get();
    if (!clicked) return;
    clickedLink.set(null);
    open(clicked.link, clicked.parameters);
  },
  onOpenComplete(listener) {
    const unsubscribe = opened.subscribe(listener);
    for (const parameters of pending.splice(0)) listener(parameters);
    return unsubscribe;
  },
  openUrl: async (link) => (isBranchLink(link) ? sdk.followLink(link) : open(link)),
};
