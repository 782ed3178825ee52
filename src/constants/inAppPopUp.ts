import { ASSET_HOST } from '@/settings/company';

const imageUrl = (path: string) => `${ASSET_HOST}app/images/${path}`;

/** Defaults for the fields that an in-app notification omits. */
export const IN_APP_POP_UP_MODAL_FALLBACK = {
  assets: {
    topImage: imageUrl('plg+modals/announce2.png'),
    bottomImage: imageUrl('plg+modals/new-share-cart1.png'),
  },
  colors: {
    headerBackgroundColor: '#C7D2FE',
    headerBackgroundImage: imageUrl('highlight+card/Pattern+Circles.png'),
  },
  triggerScreen: 'HomeScreen',
  subType: 'popUp',
} as const;
