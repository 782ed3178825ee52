/*
 * Builds the video lists that the app receives as configuration, each entry with a title, a video
 * id and an icon URL. The exports are functions because `picture` comes from the `Urls` of the
 * current request. remoteConfig.ts spreads them into its values, calls them and sends the results
 * as JSON text, so the export names become configuration keys and renaming one changes what
 * clients receive.
 */
import type { Urls } from '../../urls';

// The company's videos are not online, so openly licensed films serve as placeholders.
const FILMS = ['aqz-KE-bpKQ', 'eRsGyueVLvQ', 'R6MlUcmOul8'] as const;

/**
 * `bonds` is a bare video id, while `fdVideos` and `bullion` are lists. Films recur across the
 * lists, so a `videoId` doesn't identify an entry.
 */
export const youtubeVideoIds = ({ picture }: Urls) => ({
  bonds: FILMS[0],
  fdVideos: [
    {
      title: 'What is a corporate FD?',
      subTitle: 'How it differs from an FD with your bank',
      videoId: FILMS[0],
      iconUrl: picture('webp/home/product-fd.webp'),
    },
    {
      title: 'Cumulative or monthly payout?',
      subTitle: 'Choose what suits your plans',
      videoId: FILMS[1],
      iconUrl: picture('webp/home/product-bonds.webp'),
    },
    {
      title: 'How DICGC insurance works',
      subTitle: 'Up to ₹5 lakh per depositor and bank',
      videoId: FILMS[2],
      iconUrl: picture('icons/rbi.png'),
    },
  ],
  bullion: [
    {
      title: 'How to buy digital gold',
      videoId: FILMS[0],
      iconUrl: picture('bullions/xau-logo.png'),
    },
    {
      title: 'Start a gold SIP in two minutes',
      videoId: FILMS[1],
      iconUrl: picture('bullions/xau-sip-invest-logo.png'),
    },
  ],
});

/** "All you need to know" on the home screen. */
export const testYoutubeVideoIds = ({ picture }: Urls) => ({
  unlistedVideos: [
    {
      title: 'Unlisted shares explained',
      videoId: FILMS[0],
      iconUrl: picture('webp/home/product-unlisted.webp'),
    },
    {
      title: 'From purchase to your demat account',
      videoId: FILMS[1],
      iconUrl: picture('webp/docvault/demat-docvault.webp'),
    },
    {
      title: 'Why a basket spreads the risk',
      videoId: FILMS[2],
      iconUrl: picture('webp/home/Diversified_basket.webp'),
    },
  ],
});
