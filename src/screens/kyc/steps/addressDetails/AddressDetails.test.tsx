/*
 * Drives the address step inside the opened wizard, with the real store and a sandbox that records
 * requests behind it. Each test dispatches a move to the step, finds fields and buttons by label,
 * and reads the outcome from the store or the recorded requests. Timers are fake, so a delayed
 * move happens only when the clock is advanced.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { store } from '@/store/store';
import { editStep, goToStep, previewStep } from '@/store/userKYC/userKYC';
import { chooseOption } from '@/testing/dropdowns';
import { openKyc } from '@/testing/openKyc';

jest.useFakeTimers();

const MEERA = '9000000003';
const step = 'ADDRESS_DETAILS';
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
const next = () => screen.getByRole('button', { name: 'Next' });
/**
 * Successive calls add up: 1500 and then 1000 check the step at 2500 ms after the sheet appeared.
 */
const stepAfter = async (ms: number) => {
  await act(() => jest.advanceTimersByTimeAsync(ms));
  return store.getState().userKYC.currentStep;
};

test('keeps the address after a failed save, and saves it once', async () => {
  const { sandbox } = await openKyc('9000000002', goToStep({ step }));
  // The mask drops the exclamation mark, so the store ends up with "12 MG Road".
  type('Address line 1', '12 MG Road!');
  type('District', 'Pune');
  chooseOption(/^State/, 'Maharashtra');
  // Without the "x" only five digits are left, which is why the length message appears.
  type('Pin Code', '41100x');
  screen.getByText('Pin code should be 6 digits');
  expect(next()).toBeDisabled();
  type('Pin Code', '411 001');

  await sandbox.control('next', { path: 'thirdpartyData', status: 500 });
  fireEvent.press(next());
  await screen.findByText('Something went wrong, unable to verify details.');
  await waitFor(() => expect(next()).toBeEnabled());
  // Emptying the array in place leaves only the retry to be counted below; the two presses after
  // it must give one POST.
  sandbox.requests.length = 0;
  fireEvent.press(next());
  fireEvent.press(next());

  await screen.findByText('Address details updated');
  expect(await stepAfter(1500)).toBe('ADDRESS_DOCUMENTS');
  expect(sandbox.requests.filter(({ method }) => method === 'POST')).toHaveLength(1);
  expect(store.getState().userKYC.tpdData?.addressDetails).toEqual({
    address: '12 MG Road',
    localityOrPostOffice: '',
    districtOrCity: 'Pune',
    state: 'Maharashtra',
    pincode: '411001',
    country: 'India',
  });
});

test.each([goToStep({ step }), editStep({ step })])(
  'an unchanged address moves on without a request after $type',
  async (move) => {
    const { sandbox } = await openKyc(MEERA, move);
    sandbox.requests.length = 0;
    await act(async () => fireEvent.press(next()));
    expect(store.getState().userKYC.currentStep).not.toBe(step);
    expect(sandbox.requests.filter(({ url }) => url.pathname.endsWith('thirdpartyData'))).toEqual(
      [],
    );
  },
);

test('an edited address stays locked between its sheet and the move', async () => {
  await openKyc(MEERA, editStep({ step }));
  type('District', 'Thrissur');
  fireEvent.press(next());
  await screen.findByText('Address details updated');
  // The sheet has closed by now but the edit move is due at 2500 ms, so Next has to stay locked in
  // between.
  expect(await stepAfter(1500)).toBe(step);
  expect(next()).toBeDisabled();
  expect(await stepAfter(1000)).toBe('ADDRESS_DOCUMENTS');
});

test('a preview takes no input', async () => {
  await openKyc(MEERA, previewStep({ step }));
  expect(screen.getByLabelText('District')).toBeDisabled();
  expect(screen.getByRole('button', { name: /^State/ })).toBeDisabled();
  expect(next()).toBeDisabled();
});
