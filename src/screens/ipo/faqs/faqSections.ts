import type { AssetFaqSection } from '@/components/common/faq/FaqSection';
import { LIQUIDATION_FAQs, Other_FAQs } from './content/general';
import { type IssueData, ipoFaqs } from './content/ipo';
import {
  KEERTANA_FAQs,
  LENDING_KART_FAQs,
  LENDING_KART_FAQs2,
  NEOGROWTH_FAQs,
  SPANDANA_FAQs,
} from './content/issuers';
import { PTC_FAQs } from './content/ptc';
import { pvifinFaqs } from './content/pvifin';

type Sections = readonly AssetFaqSection[];

function ownSections(assetCode: string, data?: IssueData): Sections | undefined {
  switch (assetCode) {
    case 'zuvaruda0':
    case 'keertana1':
    case 'keertana2':
      return KEERTANA_FAQs;
    case 'naviptc0':
    case 'naviptc1':
      return PTC_FAQs;
    case 'span0':
      return SPANDANA_FAQs;
    case 'neo0':
    case 'neo1':
      return NEOGROWTH_FAQs;
    case 'ipo':
      return ipoFaqs(data);
    case 'lendingkart0':
    case 'lendingkart1':
      return LENDING_KART_FAQs;
    case 'lendingkart2':
      return LENDING_KART_FAQs2;
    case 'pvifin2':
    case 'pvifin3':
    case 'pvifin4':
    case 'pvifin5':
      return pvifinFaqs(assetCode);
    default:
      return undefined;
  }
}

/** An asset without FAQs of its own gets only the general sections. */
export function faqSections(assetCode: string, data?: IssueData): Sections {
  const own = ownSections(assetCode, data);
  const sections = own ? [...own, ...LIQUIDATION_FAQs, ...Other_FAQs] : Other_FAQs;
  return sections.filter(({ section }) => section);
}
