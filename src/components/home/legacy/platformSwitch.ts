import { startCase } from '@/utils/text';

export interface PlatformSwitch {
  /** The destination: "fd", "bonds" or "home". */
  appMode?: string;
  /** The tab that opens there. */
  activeTab?: string;
  /** The tab the user is leaving. */
  lastSubTab?: string;
}

/** Text segments; every second one is bold. */
type Emphasised = readonly string[];

interface Announcement {
  title: Emphasised;
  picture: string;
  line: Emphasised;
}

const ORIGINS = new Map<string, Emphasised>([
  ['bonds', ['from', ' Bonds ', 'platform']],
  ['fd', ['from', ' Fixed Deposit ', 'platform']],
  ['portfolio', ['from', ' Portfolio']],
]);

/** The splash screen's content for a platform switch; undefined for an unknown destination. */
export function splashContent({
  appMode,
  activeTab = '',
  lastSubTab = '',
}: PlatformSwitch): Announcement | undefined {
  switch (appMode) {
    case 'fd':
      return {
        title: ['Moving to\n', 'Fixed Deposit', ' platform'],
        picture: 'vault-2',
        line: ['Fixed Deposits are regulated by RBI'],
      };
    case 'bonds':
      return {
        title: ['Moving to\n', startCase(activeTab), ' platform'],
        picture: 'vault-3',
        line: ['Corporate Bonds are regulated by SEBI'],
      };
    case 'home':
      return {
        title: ['Redirecting to Home'],
        picture: 'home-1',
        line: ORIGINS.get(lastSubTab) ?? [],
      };
  }
}
