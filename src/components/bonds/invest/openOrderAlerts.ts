import { askUser } from '@/services/askUser';

/** For a press on the invest button while nobody knows what has become of the last one. */
export const askToOrderAgain = () =>
  askUser(
    'Your last order may have been created',
    'We have not heard back about it. Nothing is bought before you sign and pay. Do you want to place another order?',
    { yes: 'Order again', no: 'Not now' },
  );
