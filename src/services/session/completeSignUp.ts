import type { AuthResponse } from '@/api/authRequests';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { deviceInfo } from '@/platform/deviceInfo';
import { platformName } from '@/platform/platformName';
import { branch } from '@/platform/sdk/branch';
import { AnalyticsService } from '../AnalyticsService';
import { CommonService } from '../CommonService';
import { mergeSession, saveSession } from './saveSession';

interface Contact {
  name: string;
  email: string;
  phone: string;
}

/** Logs the link that referred the user. Errors are ignored. */
export async function logReferrer({ name, email, phone }: Contact): Promise<void> {
  try {
    const referral = await branch.firstReferringParameters();
    AnalyticsService.logEvent({
      eventName: ANALYTICS_EVENTS.referrer_source.eventName,
      eventData: {
        name,
        email,
        os: platformName,
        osVersion: deviceInfo.osVersion,
        model: deviceInfo.model,
        appVersion: deviceInfo.appVersion,
        phone,
        branch_referrer: CommonService.cleanObjectKeys(referral),
      },
    });
  } catch {}
}

/** Finishes a sign-up after verification: merges the response into the session and saves it. */
export async function completeSignUp(response: AuthResponse, contact: Contact): Promise<void> {
  const session = response.token && (await mergeSession(response));
  if (!session) return;
  const { token, ...user } = session;
  const { eventName } = ANALYTICS_EVENTS.sign_up_complete;
  AnalyticsService.logEvent({ eventName, eventData: user });
  void logReferrer(contact);
  await saveSession(session);
}
