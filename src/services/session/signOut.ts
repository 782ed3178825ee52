import { showAlert } from '@/platform/alert';
import { logError } from '@/utils/logError';
import { endSession } from './endSession';
import { LoginService } from './LoginService';

interface Question {
  title?: string;
  message?: string;
  /** In the place of going to the login screen at once. */
  showLogin?(): void;
}

/** Asks, then signs the user out for good. If that fails they are told, and nothing further happens. */
export function confirmSignOut({
  title = 'You will be logged out from your account.',
  message = 'Are you sure want to log out?',
  showLogin,
}: Question = {}): void {
  const signOut = async () => {
    if (await LoginService.logout()) await endSession(showLogin);
  };
  showAlert(title, message, [
    { text: 'Cancel', style: 'cancel' },
    {
      text: 'Logout',
      onPress: () => void signOut().catch((error) => logError('Logout (Error):', error)),
    },
  ]);
}

/** The way out of a sign-up that isn't complete. */
export const confirmLeaving = () =>
  confirmSignOut({
    title: 'You will be logged out from your account',
    message: 'Are you sure, you want to logout?',
  });
