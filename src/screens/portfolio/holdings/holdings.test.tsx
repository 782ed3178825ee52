import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { UnlistedHolding } from '@/api/unlistedRecords';
import { navigationRef } from '@/platform/navigation';
import { EquityPortfolioHolding } from './EquityPortfolioHolding';
import { SharesTabPortfolioHolding } from './SharesTabPortfolioHolding';

beforeEach(() => {
  globalThis.fetch = () => new Promise(() => {}); // no icons
});

const holdings = (count: number, shareState: string): UnlistedHolding[] =>
  Array.from({ length: count }, (_, index) => ({
    product: { shareState, company: { displayName: `${shareState} ${index + 1}` } },
  }));

test.each([
  [3, 1, []],
  [4, 0, ['View shares portfolio']],
  [0, 2, ['+1 more share']],
  [5, 4, ['+3 more shares', 'View shares portfolio']],
])(
  'of %i unlisted and %i listed shares, the overall card names the first',
  (unlisted, listed, links) => {
    const setPortfolioType = jest.fn();
    render(
      <EquityPortfolioHolding
        unlistedEquityHoldings={[...holdings(listed, 'Listed'), ...holdings(unlisted, 'unlisted')]}
        unlistedEquityPortfolio={{}}
        setPortfolioType={setPortfolioType}
      />,
    );

    expect(screen.queryAllByText(/^unlisted \d/)).toHaveLength(Math.min(unlisted, 3));
    expect(screen.queryAllByText(/^Listed \d/)).toHaveLength(Math.min(listed, 1));
    const buttons = screen.getAllByRole('button');
    expect(buttons).toHaveLength(1 + links.length);
    for (const name of links) expect(screen.getByRole('button', { name })).toBeOnTheScreen();
    for (const button of buttons) fireEvent.press(button);
    expect(setPortfolioType.mock.calls).toEqual(buttons.map(() => ['unlistedEquities']));
  },
);

const Stack = createNativeStackNavigator();

test("a share's card leads to its page and to the news", async () => {
  const uri = 'https://news.example/kelvara';
  const isin = 'INE9KLV01013';
  const product = {
    ISIN: isin,
    product: 'KELVARA',
    company: { displayName: 'Kelvara Commodity Exchange' },
    offerOnShare: { enable: true, text: 'Pay 2% less' },
  };
  const blogs = { data: [{ showOnPf: true, description: 'Revenue rose', deepLink: uri }] };
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="HomeScreen">
          {() => (
            <SharesTabPortfolioHolding
              unlistedEquityHoldings={[{ product }]}
              unlistedEquityList={[{ ISIN: isin, category: 'live', blogs }]}
            />
          )}
        </Stack.Screen>
        {['UnlistedEquityAssetDetailsScreen', 'MarketingWebViewScreen'].map((name) => (
          <Stack.Screen key={name} name={name}>
            {() => null}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const follow = async (role: 'button' | 'link', name: string) => {
    await act(async () => fireEvent.press(screen.getByRole(role, { name })));
    const { name: route, params } = navigationRef.getCurrentRoute() ?? {};
    await act(async () => navigationRef.goBack());
    return [route, params];
  };

  const sharePage = [
    'UnlistedEquityAssetDetailsScreen',
    { isin, assetCode: 'KELVARA', category: 'live' },
  ];
  expect(await follow('button', 'Open Kelvara Commodity Exchange')).toEqual(sharePage);
  expect(await follow('button', 'Pay 2% less')).toEqual(sharePage);
  expect(await follow('link', 'Read: Revenue rose')).toEqual([
    'MarketingWebViewScreen',
    { uri, title: 'News' },
  ]);
});
