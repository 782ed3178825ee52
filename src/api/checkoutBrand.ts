import { ASSET_HOST } from '@/settings/company';
import { legacyColors } from '@/theme/palette';

/** Our branding on the payment gateway's checkout. */
export const CHECKOUT_BRAND = {
  name: 'Parvel Money',
  theme: { color: legacyColors.secondary },
  image: `${ASSET_HOST}app/images/png/parvel-logo.png`,
};
