import { showAlert } from '@/platform/alert';

interface Labels {
  yes: string;
  no: string;
}

/** Asks a question in an alert. Resolves with whether the user agrees. */
export const askUser = (title: string, message: string, { yes, no }: Labels) =>
  new Promise<boolean>((resolve) =>
    showAlert(title, message, [
      { text: no, style: 'cancel', onPress: () => resolve(false) },
      { text: yes, onPress: () => resolve(true) },
    ]),
  );
