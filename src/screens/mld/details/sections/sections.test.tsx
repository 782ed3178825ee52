import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { navigationRef } from '@/platform/navigation';
import { MLD_DOCUMENTS } from '@/settings/company';
import { openRoute } from '@/testing/openRoute';

const button = (name: string) => screen.getByRole('button', { name });

async function openPage(assetCode: string) {
  await openRoute('MldAssetDetailsScreen', { params: { assetCode }, as: '9000000003' });
  await screen.findByText('Learn About MLDs');
}

test.each([
  ['mld3', MLD_DOCUMENTS.acceleratorPresentation, MLD_DOCUMENTS.issuerPresentation],
  ['mld4', MLD_DOCUMENTS.balancedPresentation, MLD_DOCUMENTS.issuerMemorandum],
])('%s leads to its own documents and landing page', async (assetCode, ...documents) => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true).mockClear();
  await openPage(assetCode);
  await act(async () => {
    fireEvent.press(button('MLD Presentation'));
    fireEvent.press(button('Issuer Presentation'));
  });
  expect(open.mock.calls.flat()).toEqual(documents);

  await act(async () => fireEvent.press(button('Learn About MLDs')));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'MldLandingScreen',
    params: { assetCode },
  });
});

test.each([
  ['mld2', true],
  ['mld4', false],
])('%s shows the dates and the index level of the first series: %s', async (assetCode, isFirst) => {
  await openPage(assetCode);
  const ofFirst = [/31st Aug 2023 and/, '31st Aug 2023', '19,253.8', /11th Aug'23/];
  const shown = ofFirst.map((text) => screen.queryByText(text) !== null);
  expect(shown).toEqual(ofFirst.map(() => isFirst));
});

test('a balanced debenture explains liquidity, and shows its payoff as a table or a graph', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  await openPage('mld4');
  fireEvent.press(button('About Anytime Liquidity'));
  expect(alert.mock.lastCall?.[1]).toContain('a cost of 2%');

  expect(screen.getByLabelText(/^Table of/)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('tab', { name: 'View Graph' }));
  expect(screen.getByLabelText(/^Graph of/)).toBeOnTheScreen();
  expect(screen.queryByLabelText(/^Table of/)).toBeNull();
});

test('the 1.5x debenture has neither the liquidity note nor the graph', async () => {
  await openPage('mld3');
  expect(screen.queryByRole('button', { name: 'About Anytime Liquidity' })).toBeNull();
  expect(screen.queryByText('View Graph')).toBeNull();
  expect(screen.getByLabelText(/^Table of/)).toBeOnTheScreen();
});

test.each([
  ['Click Here to See How', /^Chart:/, 'Close illustration'],
  ['Click here', /^Diagram:/, 'Close'],
])('"%s" shows its illustration until it is closed', async (link, alt, close) => {
  await openPage('mld4');
  fireEvent.press(button(link));
  expect(screen.getByLabelText(alt)).toBeOnTheScreen();
  fireEvent.press(button(close));
  expect(screen.queryByLabelText(alt)).toBeNull();
});
