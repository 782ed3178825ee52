/*
 * Builds the FAQs for the page of an IPO. The first section is made by `aboutIssue`, which takes
 * two answers as parameters: general texts when there are no series, or details and a table made
 * from the issue. The sections after it are the same in both cases. The amounts in the answers are
 * plain text, so they must be kept in step with the limits in `amountBand`: ₹10,000 is the
 * minimum, ₹5 lakh is 500,000 and ₹10 lakh is 1,000,000.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AssetRecord, IpoSeries } from '@/api/bondRecords';
import type { AssetFaqSection } from '@/components/common/faq/FaqSection';
import { NPCI_IPO_PARTNERS, supportEmail } from '@/constants/faqs/links';
import { IPO_PROCESS } from '@/constants/faqs/sections/ipoProcess';
import { ABOUT_ISSUER, ISSUER } from '@/constants/faqs/sections/issuer';
import { Space } from '@/theme/tokens';
import { issueFacts } from '../../issueFacts';
import { StructureTable } from '../../StructureTable';
import { bold, reuse, rich } from './answers';

/**
 * Both parts are optional, so a page can render before its data has arrived. Without series the
 * general answers are used, even if `assetDetails` is present.
 */
export interface IssueData {
  assetDetails?: AssetRecord;
  series?: readonly IpoSeries[];
}

/** These answers show on the page of every issue, so they name no issuer, date or rate. */
const aboutIssue = (details: ReactNode, seriesTerms: ReactNode): AssetFaqSection => ({
  section: 'About Parvel Finance IPO',
  faqs: [
    {
      question: 'When does the issue open and close?',
      answer:
        'On the open date and the closing date shown on this page. The issuer may close it earlier once it is fully subscribed. A bid placed before the opening or outside market hours is prebooked, and goes to the exchange when bidding next starts.',
    },
    { question: 'What are the important details of the IPO offering?', answer: details },
    {
      question: 'What are the coupon, yield and tenure of the bond available for investing?',
      answer: seriesTerms,
    },
    {
      question: 'How can I apply?',
      answer: rich(
        'There are two ways, depending on the amount.\n\n',
        bold('Online, up to ₹10 lakh for each PAN: '),
        'place your bid on this page and accept the mandate in your UPI app. One application can be for up to ₹5 lakh, so split a larger amount over several.\n\n',
        bold('Offline, above ₹10 lakh: '),
        'place your bid on this page without a UPI ID, and we help you to complete it with an application form.',
      ),
    },
    {
      question: 'What is the minimum amount that I can apply for?',
      answer:
        '₹10,000 in one application, counted over all the series that you choose. Above that you can add one NCD at a time.',
    },
    {
      question: 'In which order are the NCDs allotted?',
      answer:
        'First come, first served, by the day on which a bid reaches the exchange. If the issue is oversubscribed, those who applied on that day share what is left in proportion to their bids, and later bids receive nothing.',
    },
    {
      question: 'How do I pay for my application?',
      answer:
        'You transfer nothing in advance. Your bank blocks the amount in your own account, which is known as ASBA (application supported by blocked amount). At the allotment it debits the price of the NCDs that you receive and releases the rest.',
    },
  ],
});

/**
 * These sections don't depend on the issue, so they are built once, when the module loads, and
 * shared by both versions of the list. The key of the first change is put together from `ISSUER`
 * because the question contains that name; it has to give exactly the text of the question in
 * `ABOUT_ISSUER`.
 */
const LATER_SECTIONS: readonly AssetFaqSection[] = [
  {
    section: `About ${ISSUER}`,
    faqs: reuse(ABOUT_ISSUER, {
      [`What does ${ISSUER} do?`]: `${ISSUER} is the non-banking financial company (NBFC) of our group. It lends to individuals and small businesses, and is registered with the RBI. The answers in this section are about it alone: for an IPO of another company, see the issuer's card above and the prospectus.`,
    }),
  },
  {
    section: 'About the IPO Process',
    faqs: reuse(IPO_PROCESS, {
      'Which UPI apps can I use?': rich(
        'Any app on the list that the National Payments Corporation of India (NPCI) keeps for IPO applications:\n\n',
        { text: NPCI_IPO_PARTNERS, variant: 'red', url: NPCI_IPO_PARTNERS },
      ),
      'How do I apply for more than the UPI limit?': rich(
        'Above ₹10 lakh you apply offline: place your bid on this page and follow the email that we send you, or ask for the application form at ',
        supportEmail,
      ),
    }),
  },
];

/**
 * The version for an issue without series. It is a constant, so `ipoFaqs` returns the same array
 * each time in that case. Its two texts point to the page and the prospectus for the facts that
 * they can't give.
 */
export const IPO_FAQs: readonly AssetFaqSection[] = [
  aboutIssue(
    'The issuer, the rating and the face value are shown on this page. The prospectus has the full terms, including the security, the debenture trustee and what the money will be used for. Read it before you apply.',
    'They differ from series to series, and are listed here once the series of this issue are available. The coupon is the yearly interest on the face value. The yield also takes into account how often it is paid.',
  ),
  ...LATER_SECTIONS,
];

/**
 * Writes the facts of the issue as one string. Facts such as the issuer and the rating come from
 * `issueFacts`, which also has to cope with missing details, and the lines without a placeholder
 * are the same for every issue that has series.
 */
function issueDetails({ assetDetails, series = [] }: IssueData): string {
  const { issuer, mode, rating, faceValue, openDate } = issueFacts(assetDetails);
  // `map` makes a new array, so sorting it leaves the caller's read-only list in its order. The
  // sort compares plain text: IV, II, III becomes II, III, IV.
  const names = series.map(({ productName = '' }) => productName).sort();
  // "Series " is written once before the names and again in the separator, so that each name gets
  // it: II and III become "Series II, Series III". With a single name the separator isn't used.
  const lines = [
    `Name of the Issuer : ${issuer} `,
    `Security Name: Series ${names.join(', Series ')}`,
    'Nature of Instrument: Listed Secured',
    'Seniority: Senior',
    `Original Mode of Issue : ${mode}`,
    `Rating of the Instrument: ${rating}`,
    `Face Value: ${faceValue}`,
    `Issue Open Date: ${openDate}`,
    'Coupon: Fixed',
    'Coupon Rate: Refer Issue Structure',
    'Coupon Frequency: Refer Issue Structure',
    'Tenor: Refer Issue Structure',
    'Name of Debenture Trustee: Catalyst Trusteeship Limited',
    'Yield: Current yield and yield to maturity - Refer Issue Structure',
  ];
  // A double line break leaves an empty line between the facts, and the breaks at both ends set
  // the block apart from what is around it.
  return `\n${lines.join('\n\n')}\n\n`;
}

/**
 * The table can't be part of a text answer, so this one is a view with the introduction above the
 * table. The count is the length of the list as given, with inactive series included.
 */
function SeriesTerms({ series }: { series: readonly IpoSeries[] }) {
  return (
    <View style={styles.terms}>
      {rich(
        `There are ${series.length} series available for investing with different features.\nYou may invest in either one or more of the following series.`,
      )}
      <StructureTable series={series} />
    </View>
  );
}

/** Two of the answers come from the issue itself, if it has series. */
export function ipoFaqs(data?: IssueData): readonly AssetFaqSection[] {
  // One check covers missing data, missing series and an empty list, since a length of 0 is falsy
  // too. After it, TypeScript knows that `data.series` exists, and the table below gets at least
  // one series.
  if (!data?.series?.length) return IPO_FAQs;
  return [aboutIssue(issueDetails(data), <SeriesTerms series={data.series} />), ...LATER_SECTIONS];
}

const styles = StyleSheet.create({ terms: { gap: Space.S5 } });
