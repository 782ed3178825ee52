/*
 * Checks which products `InvestmentCards` lists and in what order, and where the button of a
 * `BondCard` leads. Analytics, navigation and the Kivo modal are all replaced by functions that
 * write to one array, so a test can compare the order of events across them. Nothing reaches the
 * network.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { AssetRecord } from '@/api/bondRecords';
import type { FdProduct } from '@/api/FdService';
import { AnalyticsService } from '@/services/AnalyticsService';
import { BondCard } from './BondCard';
import { InvestmentCards } from './InvestmentCards';

/** Analytics events and what was opened, in order. */
const mockCalls: unknown[] = [];
// Jest lifts this call above the imports and lets its factory use outer variables only if their
// names begin with `mock`. The rest of the module stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Records the arguments as an array, such as `['UpSwingScreen', { assetCode: 'A' }]`.
  useNavigation: () => ({ navigate: (...route: unknown[]) => mockCalls.push(route) }),
}));
const kivoModal = (target: object) => mockCalls.push(target);

beforeEach(() => {
  // Emptied in place, because the mocks hold on to this very array.
  mockCalls.length = 0;
  // The promise never settles, so no icon can arrive and cause a render in the middle of a test.
  globalThis.fetch = () => new Promise(() => {}); // no icons
  // Keeps only the name, so an event's data is not checked here.
  jest.spyOn(AnalyticsService, 'logEvent').mockImplementation(({ eventName }) => {
    mockCalls.push(eventName);
  });
});

test('shows only what is on sale, in the order of the server', () => {
  const listed = { category: 'Live', isActive: true, showOnBrowse: true, showOnMobile: true };
  // `C` has no `order` and must come last, after 1 and 2, although it is first in the list. The
  // last two must not show at all.
  const offers = [
    { ...listed, product: 'C' },
    { ...listed, product: 'B', order: 2 },
    { ...listed, product: 'A', order: 1 },
    { ...listed, product: 'inactive', isActive: false },
    { ...listed, product: 'unknown', category: undefined },
  ];
  // `hidden` is added to the bonds alone, because the filter for deposits doesn't look at
  // `showOnMobile`.
  render(
    <InvestmentCards
      fds={offers.map((offer) => ({ ...offer, productType: 'fd' }))}
      bonds={[...offers, { ...listed, product: 'hidden', showOnMobile: false }]}
      kivoModal={kivoModal}
    />,
  );
  const buttons = () => screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);
  expect(buttons()).toEqual(['View Details, A', 'View Details, B', 'View Details, C']);
  fireEvent.press(screen.getByRole('tab', { name: 'Fixed Deposits' }));
  // Deposits use a different card, hence the other label.
  expect(buttons()).toEqual(['Book Now, A', 'Book Now, B', 'Book Now, C']);
});

const bond: AssetRecord = { product: 'A', productType: 'bonds', rating: 'AA' };
const mld: AssetRecord = { product: 'A', productType: 'mld', rating: 'B', source: 'kivoeasy' };
const deposit: FdProduct = { product: 'A', productType: 'fd', rating: 'AA' };
const depositPage = ['FD_ViewDetails_ButtonClick', ['UpSwingScreen', { assetCode: 'A' }]];

// The third column lists what follows the common event: a bond logs and opens its page, an MLD
// from "kivoeasy" opens the modal without a further event, and both deposits log and open their
// screen.
test.each([
  [bond, 'AA', ['A_clicked_viewdetails', ['BondDetailsScreen', { bondCode: 'A' }]]],
  [mld, 'B', [{ assetCode: 'A', type: 'kivoMldItems' }]],
  [{ ...deposit, issueCategory: 'NBFC' }, 'CRISIL AA', depositPage],
  [{ ...deposit, issueCategory: 'bank' }, 'Insured AA', depositPage],
])('%j is rated "%s" and leads to %j', (item, rating, opened) => {
  render(<BondCard item={item} kivoModal={kivoModal} />);
  expect(screen.getByText(rating)).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'View Details, A' }));
  expect(mockCalls).toEqual(['Home_CB_View_Details_A', ...opened]);
});
