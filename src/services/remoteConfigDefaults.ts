import { ASSET_HOST } from '@/settings/company';
import { SMS_APP_HASH } from '@/settings/vendors';

const assetUrl = (path: string) => `${ASSET_HOST}app/images/${path}`;

const slide = (title: string, number: number) => ({
  title,
  footerText: 'Trusted by 1.5 Lakh+ happy users',
  desc: '',
  imageUrl: assetUrl(`webp/login/slide${number}.webp`),
});

/** Used until remote config is first fetched. */
export const REMOTE_CONFIG_DEFAULTS = {
  appConf: {
    maxReferralCap: 26000,
    offerBenefit: '0.25%',
    smsAutoVerifyHashCode: SMS_APP_HASH,
    referralIncentive: 1000,
    upToOfferBenefit: '0.5%',
    referralBenefit: '1% (Festive Offer)',
    referralImageUrl: assetUrl('webp/referral/referral-benefit.webp'),
  },
  products: [
    {
      name: 'Fixed Deposits',
      productType: 'fd',
      desc: '9.20% p.a.',
      borderColor: '#D9D9D9',
      backgroundColor: '#FFE4D9',
      analyticsEvent: 'FD_ViewMore_Click',
      logoUrl: assetUrl('webp/home/product-fd.webp'),
    },
    {
      name: 'Corporate Bonds',
      productType: 'bonds',
      desc: '10-12% p.a.',
      borderColor: '#D9D9D9',
      backgroundColor: '#DEFFEC',
      analyticsEvent: 'Bonds_ViewMore_Click',
      logoUrl: assetUrl('webp/home/product-bonds.webp'),
    },
  ],
  homeScreenBanners: ['fd', 'fd', 'fd', 'bonds', 'bonds', 'generic'].map((type, index) => ({
    type,
    imageUrl: assetUrl(`webp/home/banner/banner-${index + 1}.webp`),
  })),
  fdScreenBanners: [1, 2, 3, 4, 5, 6].map((number) =>
    assetUrl(`webp/fd/highlights/fd-highlight-${number}.webp`),
  ),
  splashScreens: [
    slide('Stability meets\nhigh returns', 1),
    slide('100%\nSafe & Secure', 2),
    slide('The Parvel Money\nadvantage', 3),
  ],
};
