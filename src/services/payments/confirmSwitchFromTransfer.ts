import { showAlert } from '@/platform/alert';

/** The user may have sent the money already, and would pay twice. Resolves with whether to go on. */
export const confirmSwitchFromTransfer = () =>
  new Promise<boolean>((resolve) =>
    showAlert(
      'You have chosen a bank transfer',
      'If you have sent the money already, please do not pay again. Your order is placed once it arrives.',
      [
        { text: 'Keep transfer', style: 'cancel', onPress: () => resolve(false) },
        { text: 'Pay online', onPress: () => resolve(true) },
      ],
    ),
  );
