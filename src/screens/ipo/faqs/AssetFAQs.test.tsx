/*
 * Renders the whole FAQ card and opens its sections and questions by their text, as a user would.
 * The tests cover answers built from an issue, answers chosen by asset code, and links inside and
 * outside the app. Only the opening of outside links is mocked, so the real FAQ content is under
 * test and rewording a question here can break a test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { NPCI_IPO_PARTNERS } from '@/constants/faqs/links';
import { openUrl } from '@/platform/links';
import { NavigationService } from '@/platform/navigation';
import { AssetFAQs } from './AssetFAQs';

jest.mock('@/platform/links', () => ({ openUrl: jest.fn(() => Promise.resolve()) }));

/**
 * Presses one text after another and waits for each, because a question can be found only once its
 * section is open.
 */
async function press(...texts: (string | RegExp)[]) {
  for (const text of texts) await fireEvent.press(screen.getByText(text));
}

test('two answers come from the issue, and only while it has series', async () => {
  const assetDetails = {
    product: 'ipo1',
    issuer: 'Nilgiri',
    faceValue: 0,
    issueDate: '03/05/2024',
  };
  // The names are out of order, to show that the answer sorts them. One series is inactive: it
  // still counts among the three and in the list of names, but its 8% is absent from the rates
  // expected below.
  const series = [
    { ISIN: 'a', productName: 'IV', isActive: true, couponRate: 9.5 },
    { ISIN: 'b', productName: 'II', isActive: false, couponRate: 8 },
    { ISIN: 'c', productName: 'III', isActive: true, couponRate: 9 },
  ];
  await render(<AssetFAQs assetCode="ipo" data={{ assetDetails, series }} />);
  await press('About Parvel Finance IPO', /important details/, /coupon, yield and tenure/);

  const details = screen.getByText(/Name of the Issuer : Nilgiri/);
  expect(details).toHaveTextContent(/Security Name: Series II, Series III, Series IV Nature/);
  // The issue has no mode and a face value of 0, and both show as "--". The date is read month
  // first, so 03/05/2024 is 5th March.
  expect(details).toHaveTextContent(
    /Mode of Issue : -- .* Value: -- Issue Open Date: 5th Mar 2024/,
  );
  expect(screen.getByText(/There are 3 series/)).toBeOnTheScreen();
  expect(screen.getAllByText(/^[\d.]+%$/).map(({ children }) => children[0])).toEqual([
    '9%',
    '9.5%',
  ]);

  // Nothing is pressed after this, so the general answer can be found only if the question stays
  // open while its answer changes.
  await screen.rerender(<AssetFAQs assetCode="ipo" data={{ assetDetails, series: [] }} />);
  expect(screen.queryByText(/Name of the Issuer|There are \d/)).toBeNull();
  expect(screen.getByText(/The prospectus has the full terms/)).toBeOnTheScreen();
});

test('a listed series shows its own details, and closing the section closes them', async () => {
  await render(<AssetFAQs assetCode="pvifin5" />);
  await press('About the Issue', /details of the offering/);
  expect(screen.getByText(/NCD, Series V\b/)).toBeOnTheScreen();

  // The first press closes the section and the second opens it again. The question is back but its
  // answer isn't, so closing has also closed the question.
  await press('About the Issue', 'About the Issue');
  expect(screen.getByText(/details of the offering/)).toBeOnTheScreen();
  expect(screen.queryByText(/NCD, Series V\b/)).toBeNull();
});

test('an outside link shows the address that it opens', async () => {
  await render(<AssetFAQs assetCode="ipo" />);
  // The last text is the address itself, matched in full, so the test fails if the link shows
  // anything other than what it opens.
  await press('About the IPO Process', /Which UPI apps/, NPCI_IPO_PARTNERS);
  expect(openUrl).toHaveBeenCalledWith(NPCI_IPO_PARTNERS);
});

test.each([
  ['Referral Program', /Is there a referral/, 'ReferralScreen', 'bonds'],
  ['Other FAQs', /see my investments/, 'HomeScreen', 'portfolio'],
])('"%s" links to its screen', async (section, question, route, segment) => {
  const navigate = jest.spyOn(NavigationService, 'navigate');
  await render(<AssetFAQs assetCode="" />);
  await press(section, question, 'Click here');
  expect(navigate).toHaveBeenLastCalledWith(route, { segment });
});
