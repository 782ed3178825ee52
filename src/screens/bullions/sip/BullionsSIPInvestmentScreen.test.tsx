import { act, fireEvent, screen } from '@testing-library/react-native';
import { BullionsService } from '@/api/BullionsService';
import { navigationRef } from '@/platform/navigation';
import { showResultToast, showToast } from '@/platform/toast';
import { openRoute } from '@/testing/openRoute';
import { advance, button, isolateEachTest, press } from '@/testing/walkFlow';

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

const amount = () => screen.getByLabelText('SIP Amount');

/** Ends the gateway's checkout, which returns to the partner. */
async function endCheckout(outcome: 'SUCCESS' | 'CANCELLED') {
  const { props } = screen.getByLabelText('Payment Checkout');
  const session = /"(sub_session_[^"]+)"/.exec(props.source.html)?.[1];
  const page = `http://localhost:8080/partner/gateway/mandates/${session}/${outcome}`;
  const url = (await fetch(page)).headers.get('location');
  act(() => {
    expect(props.onShouldStartLoadWithRequest({ url })).toBe(false);
    props.onNavigationStateChange({ url });
  });
  await advance();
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

test('a refused SIP leaves the form as it was', async () => {
  await open();
  fireEvent.changeText(amount(), REFUSED_AMOUNT);
  await press('Next');
  await press('Pay & set up auto-debit');
  expect(showToast).toHaveBeenCalledWith('error', 'Your SIP cannot be set up at the moment.');
  expect(amount().props.value).toBe(REFUSED_AMOUNT);
});

test('after an unknown outcome the plan is offered only once the SIPs are known', async () => {
  const { control } = await open();
  await press('Next');
  await control('next', { path: 'create-subscription', status: 503 });
  await control('next', { path: 'subscriptions/subscriptions', status: 503 });
  await press('Pay & set up auto-debit');
  expect(showResultToast).toHaveBeenCalledWith(
    'error',
    expect.stringMatching(/may have been set up/),
  );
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
  respond();
  await advance();
  const text = 'Your weekly gold SIP has been stopped.';
  expect(showResultToast).toHaveBeenCalledWith('success', text);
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
