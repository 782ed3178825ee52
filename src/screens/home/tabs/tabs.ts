/*
 * Defines the bottom tabs in their display order and decides which of them a user sees. Each entry
 * may carry a condition on the user type or on the product access, and `tabsFor` filters the list
 * by it without changing the order. The `segment` values identify the tabs to the rest of home,
 * while the labels are for display and analytics.
 */
import type { ImageSourcePropType } from 'react-native';
import type { CugProducts } from '@/api/userRecords';
import bondsActive from '@/assets/images/bottom-tabs/bonds-active.png';
import bonds from '@/assets/images/bottom-tabs/bonds-inactive.png';
import bullionsActive from '@/assets/images/bottom-tabs/bullions-active.png';
import bullions from '@/assets/images/bottom-tabs/bullions-inactive.png';
import fdActive from '@/assets/images/bottom-tabs/fd-active.png';
import fd from '@/assets/images/bottom-tabs/fd-inactive.png';
import homeActive from '@/assets/images/bottom-tabs/home-active.png';
import home from '@/assets/images/bottom-tabs/home-inactive.png';
import moreActive from '@/assets/images/bottom-tabs/more-active.png';
import more from '@/assets/images/bottom-tabs/more-inactive.png';
import portfolio from '@/assets/images/bottom-tabs/new-portfolio-inactive.png';
import portfolioActive from '@/assets/images/bottom-tabs/portfolio-active.png';
import sharesActive from '@/assets/images/bottom-tabs/us-share-active.png';
import shares from '@/assets/images/bottom-tabs/us-share-inactive.png';
import usStocksActive from '@/assets/images/bottom-tabs/us-stocks-active.png';
import usStocks from '@/assets/images/bottom-tabs/us-stocks-inactive.png';
import type { TabName } from '@/constants/tabNames';

interface Tab {
  label: string;
  segment: TabName;
  icon: ImageSourcePropType;
  activeIcon: ImageSourcePropType;
  /** Omit to show the tab to all users. */
  isVisible?(userType: string, cug: CugProducts): boolean;
}

/**
 * Needs the mode switched on and `onboarding` among the allowed steps; `trading` alone isn't
 * enough. Missing access data or a missing list counts as no.
 */
const maySeeUsStocks = ({ internationalequities: stocks }: CugProducts): boolean =>
  stocks?.cugMode === true && (stocks.allowed ?? []).includes('onboarding');

/**
 * The order here is the order on screen. Conditional tabs stand in the middle, so Home stays first
 * and Portfolio and More stay last for everyone.
 */
const TABS: readonly Tab[] = [
  { label: 'Home', segment: 'home', icon: home, activeIcon: homeActive },
  {
    label: 'Shares',
    segment: 'unlistedEquities',
    icon: shares,
    activeIcon: sharesActive,
    // Excludes one type instead of listing the others, so an empty or unknown user type still gets
    // this tab.
    isVisible: (userType) => userType !== 'bonds',
  },
  {
    label: 'US Stocks',
    segment: 'usstocks',
    icon: usStocks,
    activeIcon: usStocksActive,
    isVisible: (_, cug) => maySeeUsStocks(cug),
  },
  {
    label: 'Gold',
    segment: 'bullion',
    icon: bullions,
    activeIcon: bullionsActive,
    // An allow list: an empty or unknown user type doesn't see the tab.
    isVisible: (userType) => ['generic', 'stocks', 'bullion'].includes(userType),
  },
  {
    label: 'FD',
    segment: 'fd',
    icon: fd,
    activeIcon: fdActive,
    isVisible: (userType) => ['bonds', 'fd'].includes(userType),
  },
  {
    label: 'Bonds',
    segment: 'bonds',
    icon: bonds,
    activeIcon: bondsActive,
    isVisible: (userType) => userType === 'bonds',
  },
  { label: 'Portfolio', segment: 'portfolio', icon: portfolio, activeIcon: portfolioActive },
  { label: 'More', segment: 'more', icon: more, activeIcon: moreActive },
];

/**
 * For `bonds` with no product access, Shares, US Stocks and Gold drop out, which leaves Home, FD,
 * Bonds, Portfolio and More. An empty user type gets Home, Shares, Portfolio and More.
 */
export const tabsFor = (userType: string, cug: CugProducts): readonly Tab[] =>
  TABS.filter(({ isVisible }) => !isVisible || isVisible(userType, cug));
