import { act, fireEvent, screen } from '@testing-library/react-native';
import { BullionsService } from '@/api/BullionsService';
import { showAlert } from '@/platform/alert';
import { navigationRef } from '@/platform/navigation';
import { showResultToast, showToast } from '@/platform/toast';
import { openRoute } from '@/testing/openRoute';
import { advance, button, isolateEachTest, press } from '@/testing/walkFlow';

jest.mock('@/platform/alert');
jest.mock('@/platform/toast');
jest.mock('@/screens/home/AppHomeScreen', () => ({ AppHomeScreen: () => null }));

const REFUSED_AMOUNT = '911';

async function open(mode = 'day', fault?: object) {
  const { sandbox } = await openRoute('HomeScreen', { as: '9000000003' });
  if (fault) await sandbox.control('next', fault);
  await act(async () => navigationRef.navigate('BullionsSIPInvestmentScreen', { mode }));
  await advance(2000);
  return {
    ...sandbox,
    posted: (ending: string) =>
      sandbox.requests
        .filter(({ method, url }) => method === 'POST' && url.pathname.endsWith(ending))
        .map(({ body }) => body),
  };
}

const told = () => jest.mocked(showResultToast).mock.calls.map(([, text]) => text);
const amount = () => screen.getByLabelText('SIP Amount');

/** Answers the gateway's question, and resolves with the URL to which that returns. */
async function answerGateway(outcome: 'SUCCESS' | 'CANCELLED') {
  const { props } = screen.getByLabelText('Payment Checkout');
  const session = /"(sub_session_[^"]+)"/.exec(props.source.html)?.[1];
  const page = `http://localhost:8080/partner/gateway/mandates/${session}/${outcome}`;
  return (await fetch(page)).headers.get('location');
}

async function endCheckout(outcome: 'SUCCESS' | 'CANCELLED') {
  const { props } = screen.getByLabelText('Payment Checkout');
  const url = await answerGateway(outcome);
  act(() => {
    expect(props.onShouldStartLoadWithRequest({ url })).toBe(false);
    props.onNavigationStateChange({ url });
  });
  await advance();
}

async function answerAlert(name: string) {
  const [, , buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
  act(() => buttons?.find(({ text }) => text === name)?.onPress?.());
  await advance(400);
}

isolateEachTest();

test('one press creates one SIP, as the sheet has shown it', async () => {
  const { posted } = await open('month');
  fireEvent.changeText(amount(), '750.5');
  await press('Next');
  screen.getByText('₹750.5 . Monthly');
  await press('Pay & set up auto-debit');
  expect(posted('create-subscription')).toEqual([
    expect.objectContaining({
      amount: '750.5',
      plan_id: 'XAU-monthly',
      first_charge_date: expect.stringMatching(/^\d\d-\d\d-\d{4}$/),
    }),
  ]);

  await endCheckout('SUCCESS');
  screen.getByText('Your SIP has been set up.');
  await press('Got it');
  expect(navigationRef.getCurrentRoute()?.name).toBe('HomeScreen');
});

test('a cancelled mandate is a failure', async () => {
  await open();
  await press('Next');
  await press('Pay & set up auto-debit');
  await endCheckout('CANCELLED');
  screen.getByText('Your SIP could not be set up.');
});

const OLD_LIST = { path: 'subscriptions/subscriptions', body: { success: true } };
const SET_UP = 'Your daily gold SIP of ₹500 has been set up.';

test('who closes the checkout after an approval gets one SIP, though the list is late', async () => {
  const { control, posted } = await open();
  await press('Next');
  await press('Pay & set up auto-debit');
  await answerGateway('SUCCESS');
  await control('next', { ...OLD_LIST, times: 3 });
  await press('Close');
  await answerAlert('Confirm');
  expect(told()).toEqual([]);

  await press('Next');
  await press('Pay & set up auto-debit');
  await answerAlert('Cancel');
  expect(posted('create-subscription')).toHaveLength(1);
  await advance(5000);
  expect(told().at(-1)).toBe(SET_UP);
  screen.getByText('Your daily SIP is active');
});

test('the back gesture closes the checkout, and leaves the form as it was', async () => {
  await open();
  fireEvent.changeText(amount(), '650');
  await press('Next');
  await press('Pay & set up auto-debit');
  fireEvent(screen.getByLabelText('Set up auto-debit'), 'requestClose');
  expect(screen.queryByLabelText('Payment Checkout')).toBeNull();
  expect(showAlert).not.toHaveBeenCalled();
  expect(amount()).toHaveDisplayValue('650');
});

test('a checkout that the system has ended behind a payment app is not begun again', async () => {
  await open();
  await press('Next');
  await press('Pay & set up auto-debit');
  await answerGateway('SUCCESS');
  fireEvent(screen.getByLabelText('Payment Checkout'), 'contentProcessDidTerminate');
  await advance(5000);
  expect(screen.queryByLabelText('Payment Checkout')).toBeNull();
  expect(told().at(-1)).toBe(SET_UP);
});

test('a SIP that is listed while the user is asked about another one is named', async () => {
  const { control, posted } = await open();
  await press('Next');
  await press('Pay & set up auto-debit');
  await answerGateway('SUCCESS');
  await control('next', { ...OLD_LIST, times: 3 });
  await press('Close');
  await answerAlert('Confirm');
  await press('Next');
  await press('Pay & set up auto-debit');
  await advance(20_000);
  await answerAlert('Set up another');
  expect(posted('create-subscription')).toHaveLength(1);
  expect(showToast).toHaveBeenLastCalledWith('success', 'Your daily gold SIP of ₹500 is active.');
  screen.getByText('Your daily SIP is active');
});

test('the end of a SIP promises nothing while another one may have been approved', async () => {
  const { control } = await open();
  await press('Next');
  await press('Pay & set up auto-debit');
  await answerGateway('SUCCESS');
  const { data } = await BullionsService.getActiveSubscriptions();
  const subscriptions = data.subscriptions?.filter(({ plan_id }) => plan_id !== 'XAU-daily');
  await control('next', { ...OLD_LIST, body: { success: true, subscriptions }, times: 9 });
  await press('Close');
  await answerAlert('Confirm');
  fireEvent.press(screen.getByRole('tab', { name: 'Weekly' }));
  await advance();
  await press('End SIP');
  await press('End SIP');
  screen.getByText(/^Your weekly gold SIP of ₹[\d,]+ has ended\.$/);
});

test.each([
  ['inactive', true],
  ['cancelled', true],
  ['on_hold', false],
])('a SIP that is listed as %s has ended: %s', async (status, hasEnded) => {
  const { control } = await open('week');
  const { data } = await BullionsService.getActiveSubscriptions();
  const subscriptions = data.subscriptions?.map((sip) => ({ ...sip, status }));
  await press('End SIP');
  await control('next', { path: '/cancel', status: 503 });
  await control('next', { ...OLD_LIST, body: { success: true, subscriptions }, times: 9 });
  await press('End SIP', 2000);
  await press('Got it', 10_000);
  const stopped = expect.stringMatching(/^Your weekly gold SIP of .* has been stopped/);
  expect(told()).toEqual(hasEnded ? [stopped] : []);
});

test('who leaves the checkout for another page hears of the approval there', async () => {
  await open();
  await press('Next');
  await press('Pay & set up auto-debit');
  await answerGateway('SUCCESS');
  act(() => navigationRef.reset({ index: 0, routes: [{ name: 'HomeScreen' }] }));
  await advance();
  expect(told()).toEqual([SET_UP]);
});

test('a refused SIP leaves the form as it was', async () => {
  await open();
  fireEvent.changeText(amount(), REFUSED_AMOUNT);
  await press('Next');
  await press('Pay & set up auto-debit');
  expect(showToast).toHaveBeenCalledWith('error', 'Your SIP cannot be set up at the moment.');
  expect(amount().props.value).toBe(REFUSED_AMOUNT);
});

test.each([200, 409])(
  'a refusal (%s) shows the SIP that another phone has set up',
  async (status) => {
    const { control } = await open('week', { ...OLD_LIST, times: 2 });
    await press('Next');
    const body = { success: false, message: 'You already have a weekly SIP.' };
    await control('next', { path: 'create-subscription', status, body });
    await press('Pay & set up auto-debit');
    expect(showToast).toHaveBeenCalledWith('error', expect.stringMatching(/^You already have/));
    screen.getByText('Your weekly SIP is active');
    expect(button('Pay & set up auto-debit')).toBeUndefined();
  },
);

test('after an unknown outcome the plan is offered only once the SIPs are known', async () => {
  const { control } = await open();
  await press('Next');
  await control('next', { path: 'create-subscription', status: 503 });
  await control('next', { path: 'subscriptions/subscriptions', status: 503, times: 2 });
  await press('Pay & set up auto-debit');
  expect(told()).toEqual([expect.stringMatching(/may have been set up/)]);
  expect(screen.queryByLabelText('SIP Amount')).toBeNull();
  await press('Try again');
  expect(amount()).toBeTruthy();
});

test('the late end of a SIP reaches its page, and a user who has left it', async () => {
  await open('week');
  let respond = () => {};
  const { updateSubscription } = BullionsService;
  jest.spyOn(BullionsService, 'updateSubscription').mockImplementationOnce(async (...args) => {
    await new Promise<void>((resolve) => {
      respond = resolve;
    });
    return updateSubscription(...args);
  });
  await press('End SIP');
  await press('End SIP', 16_000);
  screen.getByText(/^We could not confirm the end of your weekly gold SIP/);
  await press('Got it');
  act(() => navigationRef.navigate('BullionsScreen'));
  await advance();
  screen.getByText('May have been stopped');
  respond();
  await advance();
  expect(told()).toEqual([
    expect.stringMatching(/^Your weekly gold SIP of ₹[\d,]+ has been stopped/),
  ]);
  act(() => navigationRef.navigate('BullionsSIPInvestmentScreen', { mode: 'week' }));
  await advance();
  expect(button('End SIP')).toBeUndefined();
});

test('an active SIP is ended once', async () => {
  const { posted } = await open('week');
  await press('End SIP');
  await press('End SIP');
  expect(posted('/cancel')).toHaveLength(1);
  screen.getByText('Your weekly SIP has been stopped');
  await press('Got it');
  expect(button('End SIP')).toBeUndefined();
});

test('the notice of an ended SIP can be dismissed before the list shows the end', async () => {
  const { control, posted } = await open('week');
  const { data: body } = await BullionsService.getActiveSubscriptions();
  await press('End SIP');
  await control('next', { ...OLD_LIST, body, times: 9 });
  await press('End SIP');
  await press('Got it');
  act(() => navigationRef.navigate('BullionsScreen'));
  await advance();
  const notice = /^Your Weekly SIP .* has been cancelled\.$/;
  screen.getByText(notice);
  fireEvent.press(screen.getByLabelText(/^Dismiss the notice about your Weekly SIP/));
  await advance();
  expect(posted('/archive')).toHaveLength(1);
  expect(screen.queryByText(notice)).toBeNull();
});
