import { confirmSignOut } from '@/services/session/signOut';

/** `finish` replaces the reset of the whole app. */
export const logoutUser = (finish?: () => void): void =>
  confirmSignOut({ title: '', message: 'Are you sure you want to logout?', finish });
