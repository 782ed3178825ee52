import { createEmitter } from '@/utils/createEmitter';
import { onIncomingLink, startLink } from '../openUrl';
import { addDeviceControls, simulatedSetting } from '../simulator/deviceControls';
import { recordEvent } from '../simulator/sentEvents';
import { standIn } from '../simulator/standIn';

/** A plain link that opened the app comes as "+non_branch_link". */
export type LinkParameters = Record<string, unknown>;

export interface Branch {
  /** Reports the link that started the app. Android can start it anew within a living process. */
  start(): Promise<void>;
  /** Hears of every link that opens the app, the one that started it too. */
  onOpenComplete(listener: (parameters: LinkParameters | undefined) => void): () => void;
  /** As if the link had been opened outside the app. */
  openUrl(link: string): Promise<void>;
  /** Of the link that led to the installation; empty without one. */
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
let waiting: LinkParameters | undefined;

function open(link: string, parameters?: LinkParameters): void {
  const arrived = parameters
    ? { ...parameters, '+clicked_branch_link': true, '~referring_link': link }
    : { '+clicked_branch_link': false, '+non_branch_link': link };
  if (parameters && Object.keys(firstParameters.get()).length === 0) firstParameters.set(arrived);
  if (opened.hasListeners) opened.emit(arrived);
  else waiting = arrived;
}
addDeviceControls({ openLink: open });

// The SDK would take these over from the system. Plain links must work without it, in every build.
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
    const link = await startLink().catch(() => null);
    if (link) open(link);
  },
  onOpenComplete(listener) {
    const end = opened.subscribe(listener);
    if (waiting) listener(waiting);
    waiting = undefined;
    return end;
  },
  openUrl: async (link) => open(link),
};
