/*
 * Renders the confirm step with an issue from the sandbox and checks when its button can be
 * pressed. The placement is "ready" throughout, so the consent and the subscription window are
 * left to decide.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { BondsService } from '@/api/BondsService';
import { startSandboxAs } from '@/testing/sandbox';
import { SeriesOverviewComponent } from './SeriesOverviewComponent';

const button = (name: string | RegExp) => screen.getByRole('button', { name });

/**
 * Selects the first series of the issue and overrides its units. If no issue is found, a bare
 * record without series is shown.
 */
async function show({ product = 'nilgiriipo1', unit = 10 } = {}) {
  await startSandboxAs('9000000009');
  const [asset = { product }] = (await BondsService.getBonds({ product })).data.data ?? [];
  render(
    <SeriesOverviewComponent
      assetDetails={asset}
      selectedSeries={(asset.series ?? []).slice(0, 1).map((entry) => ({ ...entry, unit }))}
      upiId="investor@ybl"
      placement="ready"
      subscribeNow={jest.fn()}
      setCurrentStep={jest.fn()}
    />,
  );
}

test('an online bid needs the consent', async () => {
  await show({ product: 'kaveriipo1' });
  // The consent starts out ticked, so the first press takes it away and the second restores it.
  fireEvent.press(screen.getByRole('checkbox'));
  expect(button('Pre-Book Now')).toBeDisabled();
  expect(screen.getByText(/^Please accept the terms/)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('checkbox'));
  expect(button('Pre-Book Now')).toBeEnabled();
});

test('an offline bid asks for no consent', async () => {
  await show({ unit: 1001 });
  expect(screen.queryByRole('checkbox')).toBeNull();
  // Either label will do, as this test is about the missing consent and not about the dates of the
  // issue.
  expect(button(/Subscribe Now|Pre-Book Now/)).toBeEnabled();
});

test('a closed issue takes no bid, and says so', async () => {
  await show({ product: 'deccanipo1' });
  expect(button('Deal Expired')).toBeDisabled();
  expect(screen.getByText(/^This issue has closed/)).toBeOnTheScreen();
});
