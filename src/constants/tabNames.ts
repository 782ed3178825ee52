/** The tabs of the home screen, as its route parameter `segment` names them. */
export type TabName =
  'home' | 'unlistedEquities' | 'usstocks' | 'bullion' | 'fd' | 'bonds' | 'portfolio' | 'more';

/** For names from the server, which may know tabs that this version lacks: their page is empty. */
export const toTabName = (name: string) => name as TabName;
