import { showAlert } from '@/platform/alert';
import { askUser } from '@/services/askUser';

// For a press on the invest button while nobody knows what has become of the last purchase.

export const showUncertainPayment = () =>
  showAlert(
    'Your last payment may be on its way',
    'If you did not make it, please say so at the top of this page first.',
  );

export const askToOrderAgain = () =>
  askUser(
    'Your last order may have been created',
    'We have not heard back about it. Nothing is bought before you sign and pay. Do you want to place another order?',
    { yes: 'Order again', no: 'Not now' },
  );
