import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Animated, Linking } from 'react-native';
import { Provider } from 'react-redux';
import type { AssetRecord } from '@/api/bondRecords';
import type { FdProduct } from '@/api/FdService';
import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { upswingSdk } from '@/platform/sdk/upswingSdk';
import { AnalyticsService } from '@/services/AnalyticsService';
import { UpswingService } from '@/services/UpswingService';
import { setAppData } from '@/store/appData';
import { store } from '@/store/store';
import { Text } from '@/theme/typography';
import { BasketHomePageListing } from './BasketHomePageListing';
import { BlogsComponent } from './BlogsComponent';
import { BondsHomePageListingComponent } from './BondsHomePageListingComponent';
import { ContentCardComponent } from './ContentCardComponent';
import { FDHomeListingPage } from './FDHomeListingPage';
import { MiscellaneousComponent } from './MiscellaneousComponent';
import { SlidingTextAnimation } from './SlidingTextAnimation';
import { USHomePageListing } from './USHomePageListing';

const Stack = createNativeStackNavigator();
/** Analytics events and side effects, in order. */
const calls: unknown[] = [];
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  calls.length = 0;
  globalThis.fetch = () => new Promise(() => {}); // no icons
  jest.spyOn(AnalyticsService, 'logEvent').mockImplementation(({ eventName }) => {
    calls.push(eventName);
  });
});

function renderSection(section: ReactElement) {
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="HomeScreen">{() => section}</Stack.Screen>
          <Stack.Screen name="GeneralFAQScreen">{() => <Text>All answers</Text>}</Stack.Screen>
          <Stack.Screen name="UnlistedEquityAssetDetailsScreen">
            {({ route }) => <Text>{JSON.stringify(route.params)}</Text>}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}

describe('unlisted shares', () => {
  const share = (
    displayName: string,
    overrides: UnlistedEquityAsset = {},
  ): UnlistedEquityAsset => ({
    ISIN: `INE${displayName}`,
    product: displayName.toUpperCase(),
    productType: 'unlistedEquities',
    category: 'live',
    company: { displayName },
    price: { price: 840 },
    minUnits: 25,
    ...overrides,
  });
  const list = [
    share('Soon', { category: 'upcoming' }),
    share('Mix', { ISIN: 'BASKETISIN01' }),
    share('Asha', { staggeredPrice: [[50, 199, 0.03]], priceStepSize: 1 }),
    share('Bela Chemicals', { product: undefined, ISIN: undefined }),
    share('Chand Chemicals', { productType: 'bonds' }),
    share('Devi', { staggeredPrice: [[50, 199, 0.03]] }),
    share('Esha'),
  ];

  beforeEach(() => {
    const props = {
      setBottomTab: (segment: string) => calls.push(segment),
      isHomePageLoading: false,
    };
    renderSection(
      <>
        <USHomePageListing unlistedEquityList={list} userType="generic" {...props} />
        <BasketHomePageListing {...props} />
      </>,
    );
  });

  test('shows the first four live shares, with a price range or the minimum order', () => {
    const expected = [
      'Asha₹815 - ₹840',
      'Bela Chemicals₹84025 share min',
      'Chand Chemical...₹84025 share min',
      'Devi₹84025 share min',
    ];
    const cards = screen.getAllByRole('button', { name: /₹/ });
    expect(cards).toHaveLength(expected.length);
    for (const [index, text] of expected.entries()) expect(cards[index]).toHaveTextContent(text);
  });

  test('the buttons open the Shares tab; only the card of a known share opens its page', () => {
    for (const name of [/View all/, /Explore/, /Bela/, /Chand/, /Asha/]) press(name);
    expect(calls).toEqual([
      'Home_Viewall_US',
      'unlistedEquities',
      'Home_Viewall_US_Basket',
      'unlistedEquities',
      'Home_US_View_Details_CHAND CHEMICALS',
      'Home_US_View_Details_ASHA',
    ]);
    expect(
      screen.getByText('{"category":"live","isin":"INEAsha","assetCode":"ASHA"}'),
    ).toBeOnTheScreen();
  });
});

describe('deposits', () => {
  const deposit = (displayName: string, overrides: Partial<FdProduct> = {}): FdProduct => ({
    product: displayName.toUpperCase(),
    productType: 'fd',
    displayName,
    category: 'live',
    isActive: true,
    returnsAndTenure: [
      { tenure: 12, returns: 7.8, womenBenefits: 0.25, seniorCitizenBenefits: 0.5 },
    ],
    ...overrides,
  });
  const list = [
    deposit('Soon', { category: 'upcoming' }),
    deposit('Asha', { appDeepLink: 'fd/asha' }),
    deposit('Gone', { isActive: false }),
    deposit('Bela'),
    Object.assign(deposit('Chand', { appDeepLink: 'fd/chand' }), { productType: 'bonds' }),
    ...['Devi', 'Esha'].map((name) => deposit(name)),
  ];
  const setBottomTab = (segment: string) => calls.push(segment);

  test('shows the first four on sale, with all benefits in their rates', () => {
    renderSection(
      <FDHomeListingPage fdListing={list} setBottomTab={setBottomTab} isHomePageLoading={false} />,
    );
    const names = list.map(({ displayName = '' }) => displayName);
    expect(names.filter((name) => screen.queryByText(name))).toEqual([
      'Asha',
      'Bela',
      'Chand',
      'Devi',
    ]);
    expect(screen.getAllByText('8.55')).toHaveLength(4);
  });

  test('a bookable card opens the partner; the button opens the FD tab', async () => {
    jest.spyOn(UpswingService, 'fetchPartnerSession').mockResolvedValue({});
    const open = jest.spyOn(upswingSdk, 'open').mockResolvedValue();
    renderSection(
      <FDHomeListingPage fdListing={list} setBottomTab={setBottomTab} isHomePageLoading={false} />,
    );
    press(/Bela/);
    press(/Chand/);
    expect(open).not.toHaveBeenCalled();
    press(/Asha/);
    await waitFor(() => expect(open).toHaveBeenCalledWith(expect.stringMatching(/=\?fd\/asha$/)));
    press('View all FDs');
    expect(calls).toEqual([
      'Home_FD_View_Details_BELA',
      'Home_FD_View_Details_CHAND',
      'Home_FD_View_Details_ASHA',
      'FD_BookFD_ButtonClick',
      'Home_Viewall_FD',
      'fd',
    ]);
  });
});

test('the first four bonds on sale lead to the sister platform, the button to the tab', () => {
  const bond = (product: string, overrides: Partial<AssetRecord> = {}): AssetRecord => ({
    product,
    displayName: product,
    productType: 'bonds',
    category: 'live',
    isActive: true,
    showOnBrowse: true,
    showOnMobile: true,
    maxReturns: 30,
    ...overrides,
  });
  renderSection(
    <BondsHomePageListingComponent
      bonds={[
        bond('Capital', { category: 'Live' }),
        bond('Asha', { xirr: 11.255 }),
        bond('Desktop', { showOnMobile: false }),
        bond('Bela', { productType: 'mld' }),
        bond('Chand', { productType: 'ipo' }),
        bond('Devi'),
        bond('Esha'),
      ]}
      kivoModal={({ type, assetCode }) => calls.push([type, assetCode])}
      setBottomTab={(segment) => calls.push(segment)}
      isHomePageLoading={false}
    />,
  );
  const expected = [
    'AshaYTM upto11.255% p.a.',
    'BelaAbsolute Returns upto30%',
    'ChandAbsolute Returns upto30% p.a.',
    'DeviYTM upto0% p.a.',
    'View bonds on Kivo',
  ];
  for (const [index, button] of screen.getAllByRole('button').entries()) {
    expect(button).toHaveTextContent(expected[index] ?? '');
    fireEvent.press(button);
  }
  expect(calls).toEqual([
    ['kivoBondsItems', 'Asha'],
    ['kivoMldItems', 'Bela'],
    ['', 'Chand'],
    ['kivoBondsItems', 'Devi'],
    'Home_Viewall_Bonds',
    'bonds',
  ]);
});

test('a help row logs its event, then opens its target', async () => {
  jest.spyOn(Linking, 'openURL').mockImplementation(async (url) => {
    calls.push(url);
    throw new Error('No app opens this');
  });
  renderSection(<MiscellaneousComponent isHomePageLoading={false} />);
  await act(async () => press('Email us'));
  await act(async () => press('Call support'));
  press('Browse FAQs');
  expect(calls).toEqual([
    'Home_Emailus',
    'mailto:support@parvelmoney.example',
    'Home_CallSupport',
    'tel:+912200000001',
    'Home_BrowseFAQ',
  ]);
  expect(screen.getByText('All answers')).toBeOnTheScreen();
});

test.each([
  [undefined, 0],
  ['soon', 0],
  [{ unlistedVideos: [{ title: 'Shares explained', videoId: 'abc' }] }, 1],
])('videos configured as %j make %i cards', (testYoutubeVideoIds, count) => {
  store.dispatch(setAppData({ testYoutubeVideoIds }));
  renderSection(<ContentCardComponent isHomePageLoading={false} />);
  expect(screen.getByText('All you need to know')).toBeOnTheScreen();
  expect(screen.queryAllByRole('button')).toHaveLength(count);
});

test('the blog is hidden without posts, and opens without an event', async () => {
  renderSection(<BlogsComponent isHomePageLoading={false} />);
  expect(screen.queryByText('From the blog')).toBeNull();
  act(() => void store.dispatch(setAppData({ blogs: [{ title: 'Bonds explained' }] })));
  await act(async () => press('Explore the blog'));
  expect(screen.getAllByLabelText('Blog')).not.toHaveLength(0);
  expect(calls).toEqual([]);
});

test('lines rotate: the first stays for four seconds, the others for little more than two', async () => {
  jest.useFakeTimers();
  const { timing } = Animated;
  // Native-driver animations finish instantly in jest; the JS driver follows the fake timers.
  jest
    .spyOn(Animated, 'timing')
    .mockImplementation((value, options) => timing(value, { ...options, useNativeDriver: false }));
  const lines = ['one', 'two', 'three'];
  render(<SlidingTextAnimation>{lines}</SlidingTextAnimation>);
  const shownAfter = async (time: number) => {
    for (let passed = 0; passed < time; passed += 100) {
      await act(async () => jest.advanceTimersByTime(100));
    }
    return lines.find((line) => screen.queryByText(line, { hidden: false }));
  };
  expect(await shownAfter(4000)).toBe('one');
  expect(await shownAfter(400)).toBe('two');
  expect(await shownAfter(1900)).toBe('two'); // the next change begins now
  expect(await shownAfter(400)).toBe('three');
  expect(await shownAfter(2300)).toBe('one');
  jest.useRealTimers();
});
