/*
 * Turns the list of issuers into the offers that the app displays. Banks and finance companies
 * share one layout and differ in what vouches for them: deposit insurance for a bank, a credit
 * rating for the others. An issuer's state decides which parts of its offer are present.
 */
import type { FdProduct } from '@/api/FdService';
import type { Urls } from '../urls';
import { ISSUERS, type Issuer } from './issuers';

/**
 * `replaceAll` is needed because most names contain several spaces. Hyphens stay: "Sarovar
 * Mercantile Co-operative Bank" becomes `sarovar-mercantile-co-operative-bank.png`.
 */
export const logoOf = ({ name }: Issuer, { picture }: Urls): string =>
  picture(`logos/${name.toLowerCase().replaceAll(' ', '-')}.png`);

const INSURED = 'Insured up to ₹5 lakh by DICGC';

function reasons({ kind, rating }: Issuer, { picture }: Urls): FdProduct['whyInvest'] {
  // The rating is put into the text unchecked, so an issuer that isn't a bank must have one, or
  // the header would read "Rated undefined".
  const safety =
    kind === 'bank'
      ? { header: 'Insured', subHeader: 'DICGC covers up to ₹5 lakh, interest included' }
      : { header: `Rated ${rating}`, subHeader: 'CRISIL reviews the rating every year' };
  return [
    { imageUrl: picture('fd/why/safe.png'), ...safety },
    {
      imageUrl: picture('fd/why/bank.png'),
      header: 'No new bank account',
      subHeader: 'Pay from the account that you have, and be repaid there',
    },
    {
      imageUrl: picture('fd/why/liquidity.png'),
      header: 'Interest as you like it',
      subHeader: 'Every month, every quarter, or all at maturity',
    },
  ];
}

/** All offers, including upcoming and ended ones. */
export const depositOffers = (urls: Urls): FdProduct[] =>
  ISSUERS.map((issuer, index) => {
    const { code, name, kind, rating, rates, seniors, women, state } = issuer;
    const isBank = kind === 'bank';
    // `order` counts from 1 and follows the position in `ISSUERS`, so moving an issuer there moves
    // its offer. `trueISIN` uses the first four letters of the code: UTKSIN gives INE0UTKS01FD.
    return {
      product: code,
      productType: 'fd',
      ISIN: `FD-${code}`,
      trueISIN: `INE0${code.slice(0, 4)}01FD`,
      displayName: name,
      logoUrl: logoOf(issuer, urls),
      category: state ?? 'live',
      isActive: state !== 'historical',
      order: index + 1,
      returnsAndTenure: rates.map(([tenure, returns]) => ({
        tenure,
        returns,
        seniorCitizenBenefits: seniors,
        womenBenefits: women,
      })),
      productTagLine: issuer.pitch,
      productTags: [
        isBank ? 'DICGC insured' : `Rated ${rating}`,
        issuer.feature,
        'RBI regulated',
      ].map((tag) => ({ tag })),
      lockIn: isBank ? '7 days lock-in' : '3 months lock-in',
      minAmt: issuer.minimum,
      highlights: [
        'Booked online in minutes',
        'Paid out to your own bank account',
        'Regulated by the Reserve Bank of India',
        isBank ? INSURED : `Rated ${rating} by CRISIL`,
      ].map((text) => ({ text })),
      whyInvest: state ? undefined : reasons(issuer, urls),
      appDeepLink: state === 'historical' ? undefined : `fsiList=${code}&source=DEEPLINK`,
      issueCategory: kind,
      rating: rating ?? 'up to ₹5 lakh',
    };
  });
