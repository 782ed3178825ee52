import { isSandbox } from '@/settings/build';
import { createEmitter } from '@/utils/createEmitter';
import { getInitialUrl, onIncomingLink } from '../openUrl';
import { addDeviceControls, simulatedSetting } from '../simulator/deviceControls';
import { recordEvent } from '../simulator/sentEvents';
import { standIn } from '../simulator/standIn';

/** A non-Branch link arrives in "+non_branch_link". */
export type LinkParameters = Record<string, unknown>;

export interface Branch {
  /** Emits the launch link. Android can relaunch the app within the same process. */
  start(): Promise<void>;
  /** Called for every link that opens the app, including the launch link. */
  onOpenComplete(listener: (parameters: LinkParameters | undefined) => void): () => void;
  /** Handles the link as if it had been opened from outside the app. */
  openUrl(link: string): Promise<void>;
  /** The parameters of the link that led to the install; empty if there was none. */
  firstReferringParameters(): Promise<LinkParameters>;
  setIdentity(userId: string): Promise<void>;
  logout(): Promise<void>;
  logEvent(event: {
    name: string;
    alias: string;
    customData: Record<string, string | undefined>;
  }): Promise<void>;
}

const opened = createEmitter<LinkParameters | undefined>();
const firstParameters = simulatedSetting<LinkParameters>('referral', {});
/** Set by the sandbox's page of a Branch link, which then opens the app. */
const clickedLink = simulatedSetting<{ link: string; parameters: LinkParameters } | null>(
  'clickedLink',
  null,
);
let pendingLink: LinkParameters | undefined;

function open(link: string, parameters?: LinkParameters): void {
  const linkData = parameters
    ? { ...parameters, '+clicked_branch_link': true, '~referring_link': link }
    : { '+clicked_branch_link': false, '+non_branch_link': link };
  if (parameters && Object.keys(firstParameters.get()).length === 0) firstParameters.set(linkData);
  if (opened.hasListeners) opened.emit(linkData);
  else pendingLink = linkData;
}
addDeviceControls({ openLink: open });

// The real SDK would receive these from the system. Plain links must work without it in every
// build.
onIncomingLink(open);

export const branch: Branch = {
  ...standIn<Omit<Branch, 'start' | 'onOpenComplete' | 'openUrl'>>('Branch', {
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
  }),
  async start() {
    const link = await getInitialUrl().catch(() => null);
    if (link) open(link);
    const clicked = isSandbox && clickedLink.get();
    if (!clicked) return;
    clickedLink.set(null);
    open(clicked.link, clicked.parameters);
  },
  onOpenComplete(listener) {
    const unsubscribe = opened.subscribe(listener);
    if (pendingLink) listener(pendingLink);
    pendingLink = undefined;
    return unsubscribe;
  },
  openUrl: async (link) => open(link),
};
