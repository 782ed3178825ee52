import { onSignOut } from '@/http/signOutWatch';
import { type AlertButton, showAlert } from '@/platform/alert';

interface Labels {
  yes: string;
  no: string;
  /** For a "yes" that few people should press. */
  isRisky?: boolean;
}

type Answer = Omit<AlertButton, 'onPress'> & { value: boolean };

/** Resolves with the value of the pressed button, and with false if the user signs out before that. */
function openAlert(title: string, message: string | undefined, answers: readonly Answer[]) {
  return new Promise<boolean>((resolve) => {
    let closeAlert = () => {};
    const closeWhen = new Promise<void>((close) => {
      closeAlert = close;
    });
    const stopListening = onSignOut(() => {
      closeAlert();
      end(false);
    });
    function end(value: boolean): void {
      stopListening();
      resolve(value);
    }
    const buttons = answers.map(({ value, ...button }) => ({
      ...button,
      onPress: () => end(value),
    }));
    showAlert(title, message, buttons, { closeWhen });
  });
}

/** Asks a question in an alert. Resolves with whether the user agrees. */
export const askUser = (
  title: string,
  message: string,
  { yes, no, isRisky }: Labels,
): Promise<boolean> =>
  openAlert(title, message, [
    { text: no, style: 'cancel', value: false },
    { text: yes, value: true, style: isRisky ? 'destructive' : 'default' },
  ]);

/** Shows an alert, and resolves once it is closed. */
export const tellUser = (title: string, message?: string): Promise<unknown> =>
  openAlert(title, message, [{ text: 'OK', value: true }]);
