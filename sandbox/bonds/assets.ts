/*
 * Turns the sandbox's catalogue into the asset records that the app's API returns. Offers and
 * public issues take separate paths, but both begin with the same block of issuer fields and end
 * with the entry's own extras. Records are assembled by spreading, so the order of the spreads
 * decides which value wins. Stock is read from the sandbox's state on each call, so availability
 * and the share sold follow the orders placed.
 */
import type { AssetRecord } from '@/api/bondRecords';
import { usDate } from '../calendar';
import { roundToPaise } from '../money';
import type { Sandbox } from '../state';
import type { Urls } from '../urls';
import type { Issuer } from './catalogue/issuers';
import { type Issue, MARKET_HOURS, publicIssues } from './catalogue/issues';
import type { Offer } from './catalogue/offer';
import { allOffers } from './catalogue/offers';
import { unitsLeft } from './stock';

/** The issuer's fields of an asset record. */
function issuerFields(issuer: Issuer, product: string, { picture, host }: Urls) {
  // The named fields are renamed or reformatted below. Whatever else an issuer holds passes
  // through unchanged, so a new issuer field reaches the API by itself.
  const { name, logo, description, strengths, lenders, ...figures } = issuer;
  const document = (file: string) => host('bonds', `zefbonds/documents/${product}/${file}.pdf`);
  return {
    ...figures,
    issuer: name,
    description,
    logoUrl: picture(`logos/${logo}.png`),
    descLogoUrl: picture(`logos/${logo}.png`),
    whyInvest: strengths.map((text) => `<p>${text}</p>`).join('|'),
    lenderIcons: lenders?.map((lender) => ({ imageUrl: picture(`logos/${lender}.png`) })),
    ratingRationaleUrl: document('rating-rationale'),
    productInfoMemorandum: document('information-memorandum'),
    companyFinancialsLink: document('financials'),
    companyPresentationLink: figures.marketCap && document('presentation'),
  } satisfies Partial<AssetRecord>;
}

/** `left` is the number of units still available today. */
function percentSold({ category, sold, forSale }: Offer, left: number): number {
  // The seeded share stands for sales before the sandbox's own stock. With 42 sold and 600 of 1200
  // units left, the result is 100 - 58 * 600 / 1200 = 71; with none left it is 100. The check for
  // zero also avoids a division by zero.
  if (category !== 'live' || forSale === 0) return sold;
  return Math.round(100 - ((100 - sold) * left) / forSale);
}

function offerRecord(offer: Offer, left: number, urls: Urls): AssetRecord {
  const { product, productType, ISIN, displayName, issuer, category, matures } = offer;
  const { faceValue, minUnits, stepSize, maxAmt, more } = offer;
  // A remainder below the minimum order cannot be bought: with a minimum of 10, 9 units left close
  // the sale.
  const isForSale = left >= minUnits;
  return {
    ...issuerFields(issuer, product, urls),
    product,
    productType,
    productName: productType === 'bonds' ? issuer.name : displayName,
    displayName,
    ISIN,
    trueISIN: ISIN,
    category,
    faceValue,
    minAmt: roundToPaise(minUnits * (offer.priceOn(Date.now()) || faceValue)),
    maxAmt,
    minUnits,
    stepSize,
    maturityDate: usDate(matures),
    soldOutTxt: String(percentSold(offer, left)),
    isTxnAllowed: isForSale,
    enableInvestButton: isForSale,
    ...more,
  };
}

function issueRecord(issue: Issue, urls: Urls): AssetRecord {
  const { product, ISIN, displayName, issuer, category, opens, closes, series, more } = issue;
  // Inactive series stay in the record's list but do not count towards the advertised yield or
  // coupon types.
  const onOffer = series.filter(({ isActive }) => isActive);
  // Needs at least one active series, as Math.max of nothing is -Infinity.
  const xirr = Math.max(...onOffer.map((option) => option.xirr));
  const company = issuerFields(issuer, product, urls);
  return {
    ...company,
    prospectusLink: company.productInfoMemorandum,
    product,
    productType: 'ipo',
    productName: displayName,
    displayName,
    tagLine: `Up to ${xirr}% a year, from ₹10,000`,
    ISIN,
    category,
    highlights: issue.highlights.map((text) => ({ text })),
    minAmt: 10_000,
    faceValue: series[0]?.faceValue,
    xirr,
    maxReturns: xirr,
    couponType: [...new Set(onOffer.map(({ couponType }) => couponType))].join(', '),
    principalRepayment: 'At maturity',
    openDate: new Date(opens).toISOString(),
    closeDate: new Date(closes).toISOString(),
    issueDate: usDate(opens),
    issueType: 'public_issue',
    marketStartTime: MARKET_HOURS.start,
    marketEndTime: MARKET_HOURS.end,
    series,
    ...more,
  };
}

/** All bonds, MLDs and public issues as API records. */
export function assetRecords(sandbox: Sandbox, urls: Urls): AssetRecord[] {
  // Offers come before public issues, and the order numbers below follow this sequence from 1.
  const records = [
    ...allOffers().map((offer) => offerRecord(offer, unitsLeft(sandbox, offer), urls)),
    ...publicIssues().map((issue) => issueRecord(issue, urls)),
  ];
  // These are defaults: the record is spread last, so an entry's extras can override them, for
  // instance to hide it.
  return records.map((record, index) => ({
    order: index + 1,
    isActive: true,
    showOnBrowse: true,
    showOnMobile: true,
    ...record,
  }));
}
