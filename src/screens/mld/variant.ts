import type { AssetRecord } from '@/api/bondRecords';
import { MLD_FAQs, MLD_FAQs_LIVE } from '@/constants/faqs/mldFaqs';

export const ACCELERATOR_CODE = 'mld3';

/** The pages carry the texts of two debentures: the 1.5x Nifty one, and else the balanced one. */
export const isAccelerator = (asset?: AssetRecord) => asset?.product === ACCELERATOR_CODE;

export const FIRST_SERIES_MATURITY = '08/31/2025';

/** Whether the dates in these texts are its own. Hosts send no such dates, and later series differ in them. */
export const hasKnownDates = (asset: AssetRecord) =>
  isAccelerator(asset) || (asset.maturityDate ?? FIRST_SERIES_MATURITY) === FIRST_SERIES_MATURITY;

export const faqsOf = (asset?: AssetRecord) => (isAccelerator(asset) ? MLD_FAQs_LIVE : MLD_FAQs);
