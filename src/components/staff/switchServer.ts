import { END_POINT_KEY, init } from '@/http/endPoint';
import { showAlert } from '@/platform/alert';
import { NavigationService } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { type EnvironmentName, environmentNameOf } from '@/settings/environments';

/** `current` is the main API in use. */
export const confirmServerChange = (
  current: string,
  name: EnvironmentName,
  onConfirm: () => void,
): void =>
  showAlert(
    '',
    `Change BE Server from ${environmentNameOf(current) ?? current} to ${name}?`,
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Continue', onPress: onConfirm },
    ],
    { cancelable: false },
  );

/** Moves a signed-out app to the environment with this main API, and shows its login screen. */
export async function switchServer(base: string, onStored: () => void): Promise<void> {
  try {
    await storage.setItem(END_POINT_KEY, base);
    onStored();
    await init(true);
  } catch (error) {
    NavigationService.reset();
    throw error;
  }
}
