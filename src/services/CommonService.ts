import { exportTextFile } from '@/platform/files';
import { openUrl } from '@/platform/links';
import { showToast } from '@/platform/toast';
import { HELP_LINKS } from '@/settings/company';
import { toCsv } from '@/utils/csv';
import { logError } from '@/utils/logError';

const NEITHER_WORD_NOR_SPACE = /[^\w\s]/g;

export const CommonService = {
  /** For the registry. Our own code imports it from `platform/toast`. */
  showToast,

  /** Exports the records as a CSV file for the user to save or share. */
  async generateCSV({ data, fileName }: { data: Record<string, unknown>[]; fileName: string }) {
    const name = `${fileName}.csv`;
    try {
      const path = await exportTextFile({
        name,
        text: toCsv(data),
        mimeType: 'text/csv',
        title: `Download ${name}`,
      });
      console.log(`Download ${path}`);
    } catch (error) {
      logError('Download (Error):', error);
      showToast('error', 'Unable to save the document');
    }
  },

  openTnC(): void {
    openUrl(HELP_LINKS.termsAndConditions).catch(() => {});
  },

  openDematHowTo(): void {
    openUrl(HELP_LINKS.dematHowTo).catch(() => {});
  },

  /** Strips punctuation from link parameter keys: "~channel" becomes "channel". */
  cleanObjectKeys(record: unknown): Record<string, unknown> {
    const entries = Object.entries(typeof record === 'object' && record ? record : {});
    return Object.fromEntries(
      entries.map(([key, value]) => [key.replace(NEITHER_WORD_NOR_SPACE, ''), value]),
    );
  },
};
