import { showAlert } from '@/platform/alert';
import { isSecondTap } from '@/platform/lastPress';
import { logError } from '@/utils/logError';
import { endSession } from './endSession';
import { LoginService } from './LoginService';

interface ConfirmOptions {
  title?: string;
  message?: string;
  /** Runs once the user is signed out. */
  finish?(): unknown;
}

/** Asks for confirmation, then signs out. If that fails, shows an alert and stops. */
export function confirmSignOut({
  title = 'You will be logged out from your account.',
  message = 'Are you sure want to log out?',
  finish = endSession,
}: ConfirmOptions = {}): void {
  const signOut = async () => {
    if (await LoginService.logout()) await finish();
  };
  showAlert(title, message, [
    { text: 'Cancel', style: 'cancel' },
    {
      text: 'Logout',
      onPress: () => void signOut().catch((error) => logError('Logout (Error):', error)),
    },
  ]);
}

/** Sign-out confirmation for abandoning an incomplete sign-up. */
export function confirmAbandonSignUp(): void {
  if (isSecondTap()) return; // the first one has led back to this step
  confirmSignOut({
    title: 'You will be logged out from your account',
    message: 'Are you sure, you want to logout?',
  });
}
