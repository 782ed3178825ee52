import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { TERMS_AND_CONDITIONS } from '@/constants/helpLinks';
import { navigationRef } from '@/platform/navigation';
import { openRoute } from '@/testing/openRoute';
import { BondFeaturesComponent } from './BondFeaturesComponent';
import { MoreResources } from './MoreResources';

test('reasons lose their markup, and only a lead before a colon stands out', () => {
  const whyInvest = ' <p>Secured: by gold</p>|Profitable since 2016|<b>Listed</b>:';
  render(<BondFeaturesComponent bond={{ product: 'deccan2', whyInvest }} />);
  const bold = { fontFamily: 'RedditSans-Bold' };
  expect(screen.getByText('Secured: by gold')).not.toHaveStyle(bold);
  expect(screen.getByText('Secured')).toHaveStyle(bold);
  expect(screen.getByText('Profitable since 2016')).not.toHaveStyle(bold);
  expect(screen.getByText('Listed')).toHaveStyle(bold);
});

test("only the bond's documents are listed, and only web addresses are opened", async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const bond = {
    product: 'deccan2',
    ratingRationaleUrl: 'https://files.example/rating.pdf',
    productInfoMemorandum: '',
    companyFinancialsLink: 'upi://pay?pa=someone',
  };
  render(<MoreResources bond={bond} />);
  expect(screen.queryByText('Product Information Memorandum')).toBeNull();
  await act(async () => {
    fireEvent.press(screen.getByText('Rating Rationale'));
    fireEvent.press(screen.getByText('Company Financials'));
  });
  expect(open.mock.calls).toEqual([[bond.ratingRationaleUrl]]);
});

test('the liquidity chip names its cost and leads to the terms', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  await openRoute('BondDetailsScreen', { params: { bondCode: 'deccan2' }, as: '9000000003' });
  fireEvent.press(await screen.findByRole('button', { name: 'About Anytime Liquidity' }));
  const [, message, buttons] = alert.mock.lastCall ?? [];
  expect(message).toContain('a cost of 2%');
  await act(async () => buttons?.find(({ text }) => text === 'View T&C')?.onPress?.());
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'MarketingWebViewScreen',
    params: { title: 'Terms & Conditions', uri: TERMS_AND_CONDITIONS },
  });
});
