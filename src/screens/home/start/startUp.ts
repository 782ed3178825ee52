import type { AuthResponse } from '@/api/authRequests';
import { ReferralService } from '@/api/ReferralService';
import { isContactVerified, SESSION_KEY, type Session } from '@/http/session';
import { storage } from '@/platform/storage';
import { resumeJournals } from '@/services/journal/createJournal';
import { LoginService } from '@/services/session/LoginService';
import { setSession } from '@/store/session';
import { store } from '@/store/store';
import { markOutdated } from '@/store/userKYC/userKYC';
import { logError } from '@/utils/logError';
import { listOf } from '@/utils/readers';
import type { UpdateHomeData } from './homeData';
import './journals';
import { hasProducts, loadHome, loadProducts } from './loadProducts';
import { openPendingLink } from './openPendingLink';
import { registerIdentity } from './registerIdentity';

/** Lets the user see home before the push permission prompt. */
const IDENTITY_DELAY_MS = 3000;
/** Lets a screen opened right on top of home send its requests first. */
const LOAD_DELAY_MS = 2000;

interface StartUpCallbacks {
  update: UpdateHomeData;
  /** Called if the user's e-mail address or phone number isn't verified yet. */
  confirmContact(session: Session): void;
}

const currentSession = () => store.getState().session.session;

async function fetchProfile(): Promise<AuthResponse | undefined> {
  try {
    return (await LoginService.getUserEmail()).data;
  } catch (error) {
    logError('User profile (Error):', error);
  }
}

/** Merges the fresh profile into the session and persists it. */
function updateSession({ success, ...profile }: AuthResponse): Session {
  const session = { ...currentSession(), ...profile };
  store.dispatch(setSession(session));
  storage.setItem(SESSION_KEY, JSON.stringify(session)).catch(() => {}); // refetched on next launch
  return session;
}

/**
 * Runs once per sign-in and cold start. It continues if the screen is covered or unmounted, but
 * stops after any wait if the user has signed out.
 */
export async function startUp({ update, confirmContact }: StartUpCallbacks): Promise<void> {
  let token = currentSession()?.token;
  const isSignedOut = () => currentSession()?.token !== token;
  const schedule = (callback: () => void, delay: number) =>
    setTimeout(() => isSignedOut() || callback(), delay);

  resumeJournals();
  store.dispatch(markOutdated());
  const profileLoad = fetchProfile();
  const skipsProducts = !hasProducts();
  if (skipsProducts) loadProducts(isSignedOut);
  const profile = await profileLoad;
  if (isSignedOut()) return;

  if (profile?.success) {
    const session = updateSession(profile);
    token = session.token;
    if (isContactVerified(session)) {
      await openPendingLink(isSignedOut);
      if (isSignedOut()) return;
      ReferralService.getReferralBanners().then(
        ({ data: body }) => update({ referralBanner: listOf(body.data)[0] }),
        () => {},
      );
      schedule(() => registerIdentity(session), IDENTITY_DELAY_MS);
    } else confirmContact(session);
  }
  schedule(() => loadHome({ update, isSignedOut, skipsProducts }), LOAD_DELAY_MS);
}
