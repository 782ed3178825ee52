/*
 * Serves two help pages about IPOs and UPI, one listing apps with their handles, the other
 * answering fixed questions. Both hand their content to the same layout as topics, which are pairs
 * of a heading and a text.
 */
import { IPO_UPI_HANDLES } from '@/constants/upiHandles';
import { createRouter } from '../router';
import { type Topic, topicsPage } from './page';

const QUESTIONS: Topic[] = [
  [
    'What is a mandate?',
    'Your permission for your bank to block an amount in your account, and to debit it later for what you are allotted.',
  ],
  [
    'Does the blocked amount earn interest?',
    'Yes. It stays in your account until the allotment, although you cannot spend it.',
  ],
  [
    'Where do I see my mandates?',
    'In your UPI app, under mandates or autopay. It lists the pending, the active and the completed ones.',
  ],
  [
    'Whom do I ask if something goes wrong?',
    'Your bank about a block or a debit, and the registrar of the issue about the allotment. Keep your application number at hand.',
  ],
];

/**
 * Groups the handles by app, since an app may have several entries in the list. Two entries of one
 * name with the handles "a" and "b" become one topic with the text "a, b". The map keeps insertion
 * order, so the apps appear in the order of their first entries.
 */
function apps(): Topic[] {
  const handles = new Map<string, string[]>();
  for (const { name, handle } of IPO_UPI_HANDLES) {
    handles.set(name, [...(handles.get(name) ?? []), handle]);
  }
  return [...handles].map(([name, ofApp]) => [name, ofApp.join(', ')]);
}

const helpPage = (title: string, lead: string, topics: Topic[]) =>
  topicsPage({ partner: 'UPI help', title, lead, topics });

/** The two outside pages that the FAQs on IPOs link to. */
export const upiHelp = createRouter()
  .get('/upi/ipo-apps', (context) =>
    context.html(
      helpPage('UPI apps for IPOs', 'These apps and handles can receive an IPO mandate.', apps()),
    ),
  )
  .get('/upi/ipo-faq', (context) =>
    context.html(
      helpPage('IPO applications with UPI', 'What investors ask most often.', QUESTIONS),
    ),
  );
