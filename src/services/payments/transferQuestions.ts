import { askUser } from '../askUser';

/** Whoever forgets the first order would pay for both. Resolves with whether to place another. */
export const confirmSecondOrder = () =>
  askUser(
    'You have ordered by bank transfer',
    'This would be another order, which you would have to pay for as well.',
    { yes: 'Order again', no: 'Not now' },
  );

/** The user may have sent the money already, and would pay twice. Resolves with whether to go on. */
export const confirmSwitchFromTransfer = () =>
  askUser(
    'You have chosen a bank transfer',
    'If you have sent the money already, please do not pay again. Your order is placed once it arrives.',
    { yes: 'Pay online', no: 'Keep transfer' },
  );
