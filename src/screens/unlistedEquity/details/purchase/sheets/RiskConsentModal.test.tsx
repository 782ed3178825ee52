import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { startSandboxAs } from '@/testing/sandbox';
import { RiskConsentModal } from './RiskConsentModal';

const NOT_STORED = 'Something went wrong, unable to store the consent.';

afterEach(() => jest.restoreAllMocks());

async function open() {
  const sandbox = await startSandboxAs('9000000003');
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const onConsent = jest.fn();
  const view = (showModal: boolean) => (
    <RiskConsentModal
      product="INE9TRV01011"
      disclaimer="Risky"
      onClose={() => {}}
      {...{ showModal, onConsent }}
    />
  );
  render(view(true));
  return { sandbox, alert, onConsent, show: (isShown: boolean) => screen.rerender(view(isShown)) };
}

const pressContinue = () => fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
const toggle = () => fireEvent.press(screen.getByRole('checkbox', { name: 'I understand' }));

test('sends one consent for the share, and only while "I understand" is ticked', async () => {
  const { sandbox, onConsent } = await open();
  toggle();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  toggle();
  pressContinue();
  pressContinue();
  await waitFor(() => expect(onConsent).toHaveBeenCalledTimes(1));
  expect(
    sandbox.requests.map(({ headers, body }) => [headers.get('x-product'), body]),
  ).toMatchObject([['zefbonds:INE9TRV01011', { consent: true, type: 'highRiskStock' }]]);
});

test.each([
  [{ body: { error: 'Not today' } }, 'Not today'],
  [{ body: { success: true } }, NOT_STORED],
  [{ status: 500 }, NOT_STORED],
])('the response %j shows "%s"', async (fault, message) => {
  const { sandbox, alert, onConsent } = await open();
  await sandbox.control('next', { path: 'setConsent', ...fault });
  pressContinue();
  await waitFor(() => expect(alert).toHaveBeenCalledWith('', message));
  expect(onConsent).not.toHaveBeenCalled();
});

test.each([{ successs: true }, { error: 'Not today' }])(
  'the response %j to an earlier showing does nothing',
  async (body) => {
    const { sandbox, alert, onConsent, show } = await open();
    await sandbox.control('next', { path: 'setConsent', body });
    const setConsent = jest.spyOn(UnlistedEquityService, 'setConsent');
    pressContinue();
    toggle();
    show(false);
    show(true);
    await act(() => setConsent.mock.results[0]?.value);
    expect(screen.getByRole('checkbox')).toBeChecked();
    expect(onConsent).not.toHaveBeenCalled();
    expect(alert).not.toHaveBeenCalled();
  },
);
