import { deviceInfo } from '@/platform/deviceInfo';
import { branch } from '@/platform/sdk/branch';
import { realtimeDatabase, SERVER_TIME } from '@/platform/sdk/realtimeDatabase';
import { CommonService } from './CommonService';

export interface AppInstallDetails {
  /** Includes the country code; used as the record's key. */
  mobile: string;
  idfv?: string;
  aaid?: string;
}

/** Links Branch to the signed-in user. Calls are fire-and-forget and never throw. */
export const BranchService = {
  setIdentity(userId?: string): Promise<void> | false {
    return userId ? branch.setIdentity(userId).catch(() => {}) : false;
  },

  logout(): void {
    branch.logout().catch(() => {});
  },

  /** Records which link a sign-up came from. */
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
