import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { UserStateRecord } from '@/api/userRecords';
import { Text } from '@/theme/typography';
import { getStateCard } from './getStateCard';
import { PortfolioOfferCard } from './PortfolioOfferCard';

const Stack = createNativeStackNavigator();
const setActiveTab = jest.fn();
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  globalThis.fetch = () => new Promise(() => {}); // no icons
});

function renderCard(card: ReactElement) {
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="HomeScreen">{() => card}</Stack.Screen>
        <Stack.Screen name="Profile">{() => <Text>My profile</Text>}</Stack.Screen>
        <Stack.Screen name="UnlistedEquityAssetDetailsScreen">
          {({ route }) => <Text>{JSON.stringify(route.params)}</Text>}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

const share = (displayName: string, minUnits?: number, price?: number): UserStateRecord => ({
  state: 'kyc',
  stockData: {
    company: { displayName },
    price: { price },
    minUnits,
    category: 'live',
    ISIN: 'INE001',
    product: 'asha1',
  },
});

test.each<[UserStateRecord, string]>([
  [{}, 'Buy your first unlisted share!'],
  [{ state: 'signup' }, 'Buy your first unlisted share!'],
  [{ state: 'kyc' }, 'Buy your first unlisted share!'],
  [{ state: 'intent' }, 'Complete this purchase to start your\njourney with unlisted stocks'],
])('%j leads to the shares', (userState, text) => {
  renderCard(getStateCard(userState, setActiveTab));
  screen.getByText(text);
  press('Start exploring');
  expect(setActiveTab).toHaveBeenLastCalledWith('unlistedEquities');
});

test.each([
  ['panTxt', 'Get investment-ready'],
  ['bank', 'Get investment-ready'],
  ['demat', 'You are 1 step away...'],
])('the state "%s" leads to the KYC', (state, title) => {
  renderCard(getStateCard({ state }, setActiveTab));
  screen.getByText(title);
  press('Complete KYC');
  screen.getByText('My profile');
});

test.each([
  [
    share('Asha Foods', 1, 100_000.456),
    ['Asha Foods', '₹1,00,000.46', '1 share min', 'Buy Asha Foods at just ₹1,00,000.46'],
  ],
  [share('Asha Motors', 5, 840), ['Asha Motor...', '5 shares min', 'Buy Asha Motors at just ₹840']],
  [share('Asha Motors'), ['Buy Asha Motors']],
])('a user with KYC is offered a share (%#)', (userState, texts) => {
  renderCard(getStateCard(userState, setActiveTab));
  for (const text of texts) screen.getByText(text);
  press('Expore this stock');
  screen.getByText(JSON.stringify({ category: 'live', isin: 'INE001', assetCode: 'asha1' }));
});

test('the offers are those that the server marks as visible', async () => {
  const params = { category: 'live', isin: 'INE002', productCode: 'bela1' };
  const offerBanner = [
    { isVisible: false, title: 'Sold out' },
    { isVisible: true, title: '4% off Bela', appRedirectionUrl: { params } },
    { title: 'Unknown' },
  ];
  renderCard(<PortfolioOfferCard currentUserState={{ offerBanner }} />);
  await act(async () => {}); // wait for the reduced-motion setting
  expect(screen.queryByText(/Sold out|Unknown/)).toBeNull();
  press('4% off Bela');
  screen.getByText(JSON.stringify({ category: 'live', isin: 'INE002', assetCode: 'bela1' }));
});
