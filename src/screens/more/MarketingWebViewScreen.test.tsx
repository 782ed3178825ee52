import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openUrl } from '@/platform/openUrl';
import { KivoService } from '@/services/kivo/KivoService';
import { ENVIRONMENTS } from '@/settings/environments';
import { openRoute } from '@/testing/openRoute';

jest.mock('@/platform/openUrl');

const { kivoBondsWeb } = ENVIRONMENTS.UAT;

async function openKivo() {
  const params = { uri: kivoBondsWeb, title: 'KIVO' };
  await openRoute('MarketingWebViewScreen', { params, as: '9000000003' });
  const page = await screen.findByLabelText('KIVO');
  return (data: string, url = kivoBondsWeb) =>
    fireEvent(page, 'message', { nativeEvent: { data, url } });
}

test('only the sister platform can ask for a payment, and only with an order', async () => {
  const openRazorPay = jest.spyOn(KivoService, 'openRazorPay').mockResolvedValue();
  const post = await openKivo();
  const payment = JSON.stringify({ action: 'KIVO_RZP', payload: { order: { orderId: 'a' } } });

  post(payment, 'https://evil.example/');
  post(payment, 'not a URL');
  post('not JSON');
  post('null');
  post('{"action":"KIVO_RZP","payload":{"order":{"orderId":{}}}}');
  expect(await screen.findByText('Order not found')).toBeTruthy();
  expect(openRazorPay).not.toHaveBeenCalled();

  post(payment);
  expect(openRazorPay.mock.calls).toMatchObject([
    [{ order: { orderId: 'a', productName: 'KIVO' } }],
  ]);
});

test('the sister platform’s KYC opens outside the app', async () => {
  const post = await openKivo();
  post('{"action":"KIVO_HV"}');
  await waitFor(() =>
    expect(openUrl).toHaveBeenCalledWith(expect.stringMatching(/switchUser.*kivoeasy-profile/)),
  );
});
