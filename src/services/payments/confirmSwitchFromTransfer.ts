import { askUser } from '../askUser';

/** The user may have sent the money already, and would pay twice. Resolves with whether to go on. */
export const confirmSwitchFromTransfer = () =>
  askUser(
    'You have chosen a bank transfer',
    'If you have sent the money already, please do not pay again. Your order is placed once it arrives.',
    { yes: 'Pay online', no: 'Keep transfer' },
  );
