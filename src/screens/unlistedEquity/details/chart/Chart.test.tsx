/*
 * Renders the chart against a sandbox server and checks which requests follow a chip press or a
 * reloaded asset, and what stays on screen when they fail. `open` first brings the chart to a
 * settled state for 1Y. Each test then queues its reply with `control('next', …)` before the
 * action that will ask for it.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ViewProps } from 'react-native';
import { startSandboxAs } from '@/testing/sandbox';
import { Chart } from './Chart';

const ASSET = { ISIN: 'INE9KLV01013', company: { displayName: 'Kelvara' } };

const difference = (priceDiff: number, percDiff: number) => ({
  path: 'prices/difference',
  body: { success: true, data: { priceDiff, percDiff } },
});
const choose = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));
/**
 * The slider's maximum is the index of the last point, so the count is one higher.
 */
const countPoints = () => screen.getByRole('adjustable').props['aria-valuemax'] + 1;

async function open() {
  const sandbox = await startSandboxAs('9000000003');
  await sandbox.control('next', difference(120.5, 12));
  render(<Chart assetDetails={ASSET} />);
  // No real layout runs here. Without this event the measured width stays 0 and the line chart is
  // not rendered.
  fireEvent(
    screen.root.find(({ props }: { props: ViewProps }) => props.onLayout),
    'layout',
    { nativeEvent: { layout: { width: 300 } } },
  );
  await screen.findByText('+120.5 (12%)');
  await screen.findByText(/^₹/);
  await screen.findByRole('adjustable');
  return sandbox;
}

test('a chip loads its period, and a reloaded asset only the price of today', async () => {
  const { control, requests } = await open();
  // `splice(0)` empties the record while reading it, so each call reports only the requests made
  // since the call before. The pattern leaves just the part of the address between "/prices" and
  // the token.
  const sent = () =>
    requests.splice(0).map(({ url }) => url.href.replace(/.*\/prices|.token=.*/g, ''));
  expect(sent()).toContain('/difference?days=365');
  expect(countPoints()).toBeGreaterThan(360);

  await control('next', difference(-4.75, -1.2));
  choose('1M');
  await screen.findByText('-4.75 (-1.2%)');
  expect(countPoints()).toBeLessThan(32);
  // The history and the change are requested independently, so they are sorted before they are
  // compared.
  expect(sent().sort()).toEqual(['/all', '/difference?days=30']);

  await control('next', { path: 'prices', body: { success: true, data: { unitPrice: 123456 } } });
  choose('1M');
  // The copy is a new object with the same ISIN, which is what counts as a reload. Pressing the
  // chip that is already selected must add no request.
  screen.rerender(<Chart assetDetails={{ ...ASSET }} />);
  await screen.findByText('₹1,23,456');
  expect(sent()).toEqual([expect.stringMatching(/^\?tradeDate=/)]);
});

test("after failed requests, one period's figures never pass for another's", async () => {
  const { control, requests } = await open();
  // Both requests of the new period fail: its history and its price change.
  await control('next', { path: 'prices/', status: 500, times: 2 });
  choose('1M');
  // Three requests come from opening the chart, two from the chip.
  await waitFor(() => expect(requests).toHaveLength(5));
  await act(async () => {});

  expect(countPoints()).toBeLessThan(32);
  expect(screen.getByText('+120.5 (12%)')).toBeOnTheScreen();
  expect(screen.getAllByText('1Y')).toHaveLength(2); // the chip, and the label of the change
});
