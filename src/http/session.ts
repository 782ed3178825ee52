import { storage } from '@/platform/storage';

/** The user as returned by the server. They are signed in if there is a token. */
export interface Session {
  token?: string;
  userId?: string;
  email?: string | null;
  phone?: string | null;
  name?: string | null;
  userType?: 'bonds' | 'fd' | 'stocks' | 'generic' | 'bullion';
  /** The e-mail address is verified. */
  verified?: boolean;
  phoneVerified?: boolean;
  /** Set right after a sign-up. */
  isNewUser?: boolean;
  hasCAN?: boolean;
  [key: string]: unknown;
}

/** The user fields that may be sent to analytics. */
export const analyticsUser = ({ token, hasCAN, ...user }: Session): Session => user;

export const isContactVerified = ({ verified, phoneVerified }: Session): boolean =>
  Boolean(verified && phoneVerified);

export const SESSION_KEY = 'session';

/** Reads the persisted session. Rejects if the stored value is invalid JSON. */
export async function storedSession(): Promise<Session | null> {
  const text = await storage.getItem(SESSION_KEY);
  const parsed: unknown = text ? JSON.parse(text) : null;
  return typeof parsed === 'object' && parsed !== null ? (parsed as Session) : null;
}
