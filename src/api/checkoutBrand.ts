import { ASSET_HOST } from '@/settings/company';
import colors from '@/theme/palette';

/** How the payment gateway's checkout shows whose it is. */
export const CHECKOUT_BRAND = {
  name: 'Parvel Money',
  theme: { color: colors.secondary },
  image: `${ASSET_HOST}app/images/png/parvel-logo.png`,
};
