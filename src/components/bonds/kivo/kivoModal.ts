export interface KivoTarget {
  /** One of the jump types of `getKivoEasyUrl`. */
  type?: string;
  assetCode?: string;
}

/** Shows home's hand-off sheet for an asset of the sister platform. */
export type KivoModal = (target: KivoTarget) => void;
