export interface KivoTarget {
  /** One of the jump types of `getKivoEasyUrl`. */
  type?: string;
  assetCode?: string;
}

/** Shows home's hand-off sheet for an asset of the sister platform. */
export type KivoModal = (target: KivoTarget) => void;

const TYPES = new Map([
  ['bonds', 'kivoBondsItems'],
  ['mld', 'kivoMldItems'],
]);

/** The jump type of an asset's page there; empty for products that have none. */
export const kivoTypeOf = (productType = ''): string => TYPES.get(productType) ?? '';
