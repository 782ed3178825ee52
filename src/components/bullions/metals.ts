import { ASSET_HOST } from '@/settings/company';
import { GlobalColors } from '@/theme/tokens';

export interface Metal {
  title: string;
  /** In "You are buying …". */
  soldAs: string;
  invitation: string;
  logo: string;
  sipImage: string;
  background: string;
  /** Behind the live price, on or below the `background`. */
  stripBackground: string;
}

const IMAGES = `${ASSET_HOST}app/images/bullions/`;

const METALS = new Map<string, Metal>([
  [
    'XAU',
    {
      title: '24K Digital Gold',
      soldAs: '24K Digital Gold',
      invitation: 'Invest in 24K Digital Gold',
      logo: `${IMAGES}xau-logo.png`,
      sipImage: `${IMAGES}xau-sip-invest-logo.png`,
      background: GlobalColors['muted-ochre'][50],
      stripBackground: GlobalColors['muted-ochre'][25],
    },
  ],
  [
    'XAG',
    {
      title: 'Digital Silver',
      soldAs: '999.9+ Pure Digital Silver',
      invitation: 'Invest in pure Digital Silver',
      logo: `${IMAGES}xag-logo.png`,
      sipImage: `${IMAGES}xag-sip-invest-logo.png`,
      background: GlobalColors['muted-lilac'][50],
      stripBackground: GlobalColors['muted-lilac'][25],
    },
  ],
]);

const UNKNOWN: Partial<Metal> = {};

/** How a product is presented. Empty until the products have loaded, and for an unknown code. */
export const metalOf = (productCode: string): Partial<Metal> => METALS.get(productCode) ?? UNKNOWN;
