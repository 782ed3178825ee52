/*
 * Supplies the content of the home screen and of banners on other screens. What contains an
 * address is a function of Urls, so that the same content can point to whichever host the caller
 * serves from. The blog cards come from the same posts as the web pages.
 */
import type { Urls } from '../../urls';
import { POSTS } from '../../web/texts';

/**
 * Shared by the zoom link and the consultation banner, so both open the same page.
 */
const EXPERT_CALL = 'talk-to-an-expert';

export const appConf = ({ picture, web }: Urls) => ({
  maxReferralCap: 26000,
  offerBenefit: '0.25%',
  upToOfferBenefit: '0.5%',
  referralIncentive: 1000,
  referralBenefit: '1%',
  referralImageUrl: picture('webp/referral/referral-benefit.webp'),
  smsAutoVerifyHashCode: 'SandboxHash',
  zoomLink: web(EXPERT_CALL),
  contactSupport: 'tel:+912200000001',
  mailus: 'mailto:support@parvelmoney.example',
  blogUrl: web('blog'),
});

export const products = ({ picture }: Urls) => [
  {
    name: 'Fixed Deposits',
    productType: 'fd',
    desc: 'Up to 9.20% p.a.',
    borderColor: '#D9D9D9',
    backgroundColor: '#FFE4D9',
    analyticsEvent: 'FD_ViewMore_Click',
    logoUrl: picture('webp/home/product-fd.webp'),
  },
  {
    name: 'Corporate Bonds',
    productType: 'bonds',
    desc: '10-12% p.a.',
    borderColor: '#D9D9D9',
    backgroundColor: '#DEFFEC',
    analyticsEvent: 'Bonds_ViewMore_Click',
    logoUrl: picture('webp/home/product-bonds.webp'),
  },
];

/** Tiles at the top of the home screen, which shows the first four that apply to the user. */
export const productCards = ({ picture }: Urls) => [
  {
    id: 1,
    title: 'Unlisted\nshares',
    productType: 'unlistedEquities',
    icon: picture('webp/home/product-unlisted.webp'),
  },
  {
    id: 2,
    title: 'Fixed\ndeposits',
    productType: 'fd',
    icon: picture('webp/home/product-fd.webp'),
  },
  {
    id: 3,
    title: 'Corporate\nbonds',
    productType: 'bonds',
    icon: picture('webp/home/product-bonds.webp'),
  },
  {
    id: 4,
    title: 'Digital\ngold',
    productType: 'bullion',
    productCode: 'XAU',
    isNew: true,
    icon: picture('bullions/xau-logo.png'),
  },
  {
    id: 5,
    title: 'US\nstocks',
    productType: 'usstocks',
    icon: picture('webp/home/product-us-stocks.webp'),
  },
];

/**
 * The picture number is the position in this list, not a count for each segment: the first bonds
 * banner is banner-4 and the consultation is banner-6. Reordering the list therefore pairs
 * segments with other pictures. The consultation has the type generic and opens a web page; the
 * others name a screen.
 */
export const homeScreenBanners = ({ picture, web }: Urls) =>
  ['fd', 'fd', 'fd', 'bonds', 'bonds', 'consultation'].map((segment, index) => ({
    type: segment === 'consultation' ? 'generic' : segment,
    imageUrl: picture(`webp/home/banner/banner-${index + 1}.webp`),
    segment,
    onPress: segment === 'consultation' ? web(EXPERT_CALL) : 'HomeScreen',
  }));

/**
 * Filters the finished banners, so the consultation keeps banner-6. Filtering the segments first
 * would number it banner-1.
 */
export const unlistedStockBanners = (urls: Urls) =>
  homeScreenBanners(urls).filter(({ segment }) => segment === 'consultation');

export const fdScreenBanners = ({ picture }: Urls) =>
  [1, 2, 3, 4, 5, 6].map((number) => picture(`webp/fd/highlights/fd-highlight-${number}.webp`));

export const blogs = ({ picture, web }: Urls) =>
  POSTS.map((post) => ({
    title: post.title,
    label1: post.topic,
    label2: `${post.minutes} min read`,
    imageUrl: picture(post.picture),
    blogUrl: web(`blog/${post.slug}`),
  }));
