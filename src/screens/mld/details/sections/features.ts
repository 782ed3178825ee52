import type { AssetRecord } from '@/api/bondRecords';
import { MISSING } from '@/utils/figures';
import type { Illustration } from './IllustrationLink';
import { maturityNote } from './maturityNote';

export interface Feature {
  /** A path on the asset host. Without an icon, the title is shown as a large figure. */
  icon?: string;
  title: string;
  info?: string;
  description: string;
  illustration?: Illustration;
}

const UPSIDE_ICON = 'images/webp/Highlight.webp';

const DE_RISK: Feature = {
  icon: 'images/webp/Port.webp',
  title: 'De-risk Portfolio',
  description:
    'Diversifying with this MLD lowers the overall risk of your portfolio and improves its risk-adjusted returns.',
  illustration: {
    title: 'How an MLD de-risks a portfolio',
    path: 'images/webp/mobilePopUpChart.webp',
    alt: 'Chart: with half of a portfolio in an MLD, a fall of the Nifty 50 costs much less. In return, a part of a very strong rise is given up.',
  },
};

export const ACCELERATOR_FEATURES: readonly Feature[] = [
  {
    icon: 'images/png/Vector.png',
    title: '100% Principal Protection',
    description:
      'Your principal stays intact, even if the Nifty 50 gives negative returns at maturity.',
  },
  {
    icon: UPSIDE_ICON,
    title: 'Get 1.5x of Nifty 50 returns',
    description:
      "The MLD takes part only in the rise of the Nifty 50, at 1.5 times the Nifty's return.",
  },
  DE_RISK,
  {
    title: '69%*',
    description: 'The 1.5x Nifty MLD has outperformed the Nifty 50 on 69% of occasions.',
  },
  {
    title: '1.91x*',
    description:
      'The return per unit of risk is 1.22x for the Nifty 50 and 1.91x for the 1.5x Nifty MLD.',
  },
];

export function balancedFeatures(asset: AssetRecord): readonly Feature[] {
  const floor = `${asset.minReturns ?? MISSING}%`;
  return [
    {
      icon: 'images/webp/Vector.webp',
      title: `Minimum Returns of ${floor} at Maturity`,
      info: maturityNote(asset),
      description: `You get at least ${floor} even after a heavy loss of the Nifty 50 Index, and your whole principal is protected.`,
    },
    {
      icon: UPSIDE_ICON,
      title: 'Mirror Nifty Returns',
      description: 'The MLD follows the Nifty when it rises, but not when it falls.',
    },
    DE_RISK,
    {
      title: '25%',
      info: '1. Based on the average 2-year return of the Nifty 50 from the days on which it closed at an all-time high: 230 observation dates from 1st Jan 2010 to 14th Jul 2021.\n2. Of these 230 dates, 58 gave a negative return over 2 years.',
      description:
        'There is a 25% probability that the Nifty 50 Index gives negative returns over the 2 years after it reaches an all-time high.',
    },
    {
      title: '2.7x',
      description:
        'The Balanced MLD has 2.7 times better risk-adjusted returns than the Nifty 50 Index.',
    },
  ];
}
