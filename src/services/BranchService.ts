import { deviceInfo } from '@/platform/deviceInfo';
import { branch } from '@/platform/sdk/branch';
import { realtimeDatabase, SERVER_TIME } from '@/platform/sdk/realtimeDatabase';
import { CommonService } from './CommonService';

export interface AppInstallDetails {
  /** With the country code; names the record. */
  mobile: string;
  idfv?: string;
  aaid?: string;
}

/** Ties the link service to the signed-in user. Nobody waits for it, and it fails in silence. */
export const BranchService = {
  setIdentity(userId?: string): Promise<void> | false {
    return userId ? branch.setIdentity(userId).catch(() => {}) : false;
  },

  logout(): void {
    branch.logout().catch(() => {});
  },

  /** Notes which link a sign-up came from. */
  async saveAppInstallDetails(details: AppInstallDetails): Promise<void> {
    try {
      const referral = await branch.firstReferringParameters();
      if (!details.mobile) return;
      await realtimeDatabase.update(`signups/${details.mobile}`, {
        ...details,
        device_model: deviceInfo.model,
        app_version: deviceInfo.appVersion,
        signup_on: SERVER_TIME,
        ...CommonService.cleanObjectKeys(referral),
      });
    } catch (error) {
      const { name, message } = error as Error;
      realtimeDatabase.push('error', JSON.stringify({ name, message })).catch(() => {});
    }
  },
};
