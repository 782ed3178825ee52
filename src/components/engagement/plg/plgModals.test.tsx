/*
 * Tests both modals with the app's store and a sandbox that is started for each test. `show`
 * mounts a modal and lets time pass so that requests and the opening can settle. The tests then
 * press buttons by their accessible names or send the back action, and check the callbacks, shares
 * and events that follow.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Image, Modal, ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { ReferralService } from '@/api/ReferralService';
import { Picture } from '@/components/common/Picture';
import { AnalyticsService } from '@/services/AnalyticsService';
import { setAppData } from '@/store/appData';
import { setSession } from '@/store/session';
import { store } from '@/store/store';
import { startSandbox } from '@/testing/sandbox';
import { PlgModalTypeOne } from './PlgModalTypeOne';
import { PlgModalTypeTwo } from './PlgModalTypeTwo';

/**
 * Promise callbacks run while the fake clock advances, so loaded data is rendered before the call
 * returns.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * The back action has no element to press, so its event is sent to the `Modal` itself.
 */
const pressBack = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');

async function show(view: ReactNode) {
  render(<Provider store={store}>{view}</Provider>);
  await wait(400);
}

let sandbox: ReturnType<typeof startSandbox>;
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  sandbox = startSandbox();
});

/**
 * "BOUGHT" is among the first three, so cutting the list before filtering would leave only two
 * products. Each ISIN follows from the code, such as "INEB" for "B".
 */
const assets = ['A', 'BOUGHT', 'B', 'C', 'D'].map((product) => ({
  product,
  ISIN: `INE${product}`,
  company: { displayName: product },
}));

test('the retention card sizes its image to the card, and only its buttons answer it', async () => {
  jest.spyOn(Image, 'getSize').mockImplementation(async (_uri, onSize) => onSize?.(400, 200));
  const [stay, leave] = [jest.fn(), jest.fn()];
  await show(
    <PlgModalTypeOne
      visible
      imageUri="cart.png"
      imagePadding={150}
      onCancel={stay}
      onConfirm={leave}
    />,
  );
  const imageSize = () => screen.UNSAFE_getByType(Picture).props.style;
  // The picture's size is known by now, but without a layout event the width is 0, so both
  // defaults apply.
  expect(imageSize()).toEqual({ width: 224, height: 155 });
  const layout = { width: 343 };
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'layout', { nativeEvent: { layout } });
  // 343 - 150 = 193, and the picture's ratio of 0.5 makes the height 96.5.
  expect(imageSize()).toEqual({ width: 193, height: 96.5 });
  expect(screen.queryByText('Call support')).toBeNull();

  // No `onClose` is given, so going back must do nothing, and above all not count as an answer.
  pressBack();
  press('No');
  expect(stay).toHaveBeenCalledTimes(1);
  expect(leave).not.toHaveBeenCalled();
  press('Yes');
  expect(leave).toHaveBeenCalledTimes(1);
});

test('the sheet offers the first three other products, each with its own badge', async () => {
  // The bought product has a badge as well, which must stay away along with its card.
  const unlistedEquityBadges = [
    { isin: 'INEBOUGHT', badgeTitle: 'New' },
    { isin: 'INEB', badgeTitle: 'Trending', variant: 'success' },
  ];
  store.dispatch(setAppData({ unlistedEquityBadges }));
  const [onClose, onConfirm] = [jest.fn(), jest.fn()];
  const cardType = 'productCard';
  await show(
    <PlgModalTypeTwo visible productCode="BOUGHT" {...{ cardType, assets, onClose, onConfirm }} />,
  );
  // The texts come in tree order, so "Trending" right after "B" shows that the badge sits on the
  // right card.
  const texts = screen.getAllByText(/^([A-D]|BOUGHT|New|Trending)$/);
  expect(texts.map(({ props }) => props.children)).toEqual(['A', 'B', 'Trending', 'C']);

  press('View B');
  expect(onConfirm.mock.calls).toEqual([[{ productDetails: assets[2], cardType }]]);
  // Going back belongs to `onCancel`, which is not given here, so only the close icon may reach
  // `onClose`.
  pressBack();
  press('Close');
  expect(onClose.mock.calls).toEqual([[{ cardType }]]);
});

describe('the referral invite', () => {
  const socialShare = jest.spyOn(ReferralService, 'socialShare').mockImplementation(() => {});
  // Drops the callback, so the remaining values can be compared directly.
  const sharedWith = () => socialShare.mock.calls.map(([{ onCopied, ...invite }]) => invite);
  const logEvent = jest.spyOn(AnalyticsService, 'logEvent').mockImplementation(() => {});
  const product = { productCode: 'BOUGHT', productType: 'unlistedEquities' };

  // The session is stored before mounting, because the invite requests its link as soon as it
  // appears.
  async function showInvite() {
    store.dispatch(setSession(await sandbox.signIn('9000000003')));
    await show(<PlgModalTypeTwo visible cardType="referralCard" assets={assets} {...product} />);
  }

  test.each([
    ['WhatsApp', 'whatsapp', 'Post_Payment_Refer_WA'],
    ['Other app', 'share', 'Post_Payment_Refer_OA'],
    ['Copy link', 'copy', 'Post_Payment_Refer_Copy'],
  ])("shares the user's link by %s", async (label, action, eventName) => {
    await showInvite();
    // Products are passed in, but the referral body must not list them.
    expect(screen.queryByText('A')).toBeNull();
    press(label);
    const refLink = expect.stringMatching(/^http/);
    expect(sharedWith()).toEqual([{ action, name: '', refLink }]);
    expect(logEvent.mock.calls).toEqual([[{ eventName, eventData: product }]]);
  });

  test('confirms a copy only once the text is on the clipboard', async () => {
    await showInvite();
    press('Copy link');
    expect(screen.queryByText('Copied to clipboard')).toBeNull();
    // `socialShare` is mocked, so the test reports the finished copy itself.
    act(() => socialShare.mock.lastCall?.[0].onCopied?.());
    expect(screen.getByText('Copied to clipboard')).toBeOnTheScreen();
  });

  test('goes out without a link when that fails to load', async () => {
    // The failure is set up before the invite mounts and requests its link.
    await sandbox.control('next', { path: 'ref/getOneLink', status: 500 });
    await showInvite();
    press('Other app');
    expect(sharedWith()).toEqual([{ action: 'share', name: '', refLink: '' }]);
  });
});
