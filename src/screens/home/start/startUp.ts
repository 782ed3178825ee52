import { ReferralService } from '@/api/ReferralService';
import { isContactVerified, SESSION_KEY, type Session } from '@/http/session';
import { storage } from '@/platform/storage';
import { type AuthResponse, LoginService } from '@/services/session/LoginService';
import { setSession } from '@/store/session';
import { store } from '@/store/store';
import { logError } from '@/utils/logError';
import { listOf } from '@/utils/readers';
import type { ShowHomeData } from './homeData';
import { loadProducts } from './loadProducts';
import { openWaitingLink } from './openWaitingLink';
import { registerIdentity } from './registerIdentity';

/** The person sees home first. */
const IDENTITY_DELAY = 3000;
/** So that the first requests are not those of a screen that another one covers at once. */
const PRODUCTS_DELAY = 2000;

interface Home {
  show: ShowHomeData;
  /** For users whose e-mail address or phone number isn't verified yet. */
  confirmContact(session: Session): void;
}

const sessionInUse = () => store.getState().session.session;

async function readProfile(): Promise<AuthResponse | undefined> {
  try {
    return (await LoginService.getUserEmail()).data;
  } catch (error) {
    logError('User profile (Error):', error);
  }
}

/** What the server knows of the user by now goes over what the app knew. */
function updateSession({ success, ...profile }: AuthResponse): Session {
  const session = { ...sessionInUse(), ...profile };
  store.dispatch(setSession(session));
  storage.setItem(SESSION_KEY, JSON.stringify(session)).catch(() => {}); // the next start asks anew
  return session;
}

/**
 * Runs once after every sign-in and cold start. It outlives the screen, which another one may cover
 * at once, but not the user: after each wait it goes on only while they are still signed in.
 */
export async function startUp({ show, confirmContact }: Home): Promise<void> {
  let token = sessionInUse()?.token;
  const hasLeft = () => sessionInUse()?.token !== token;
  const later = (job: () => void, delay: number) => setTimeout(() => hasLeft() || job(), delay);

  const profile = await readProfile();
  if (hasLeft()) return;
  show({ userType: profile?.userType ?? '' });

  if (profile?.success) {
    const session = updateSession(profile);
    token = session.token;
    if (isContactVerified(session)) {
      await openWaitingLink(hasLeft);
      if (hasLeft()) return;
      ReferralService.getReferralBanners().then(
        ({ data: body }) => show({ referralBanner: listOf(body.data)[0] }),
        () => {},
      );
      later(() => registerIdentity(session), IDENTITY_DELAY);
    } else confirmContact(session);
  }
  later(() => loadProducts(show, hasLeft), PRODUCTS_DELAY);
}
