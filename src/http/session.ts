import { storage } from '@/platform/storage';

/** The signed-in user as the server described them. A token means signed in. */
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
  [more: string]: unknown;
}

/** What analytics may be told of a user. */
export const reportedUser = ({ token, hasCAN, ...user }: Session): Session => user;

export const isContactVerified = ({ verified, phoneVerified }: Session): boolean =>
  Boolean(verified && phoneVerified);

export const SESSION_KEY = 'session';

/** The record that outlives the app. Fails when what is stored is no JSON. */
export async function storedSession(): Promise<Session | null> {
  const text = await storage.getItem(SESSION_KEY);
  const kept: unknown = text ? JSON.parse(text) : null;
  return typeof kept === 'object' && kept !== null ? (kept as Session) : null;
}
