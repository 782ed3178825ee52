import { ASSET_HOST } from '@/settings/company';

const picture = (path: string) => `${ASSET_HOST}app/images/${path}`;

/** What an in-app notification shows where its message leaves something out. */
export const IN_APP_POP_UP_MODAL_FALLBACK = {
  assets: {
    topImage: picture('plg+modals/announce2.png'),
    bottomImage: picture('plg+modals/new-share-cart1.png'),
  },
  colors: {
    headerBackgroundColor: '#C7D2FE',
    headerBackgroundImage: picture('highlight+card/Pattern+Circles.png'),
  },
  triggerScreen: 'HomeScreen',
  subType: 'popUp',
} as const;
