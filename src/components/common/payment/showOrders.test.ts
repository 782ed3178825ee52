import type { View } from 'react-native';
import { showToast } from '@/platform/toast';
import type { PageScrollHandle } from '../lists/PageScroll';
import { showOrders } from './showOrders';

jest.mock('@/platform/toast');
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const LATE = { standing: 'paid' } as const;

test.each([
  ['that are listed', [], true, true, 0],
  ['of which the last one is listed late', [LATE], true, true, 1],
  ['from another phone, which are listed late', [], false, true, 1],
  ['that are still not listed', [], false, false, 1],
])('orders %s', async (_, orders, isShown, isListed, reloads) => {
  const scrollToView = jest.fn();
  const place = {
    page: { current: { scrollToView } as Partial<PageScrollHandle> as PageScrollHandle },
    section: { current: isShown ? ({} as View) : null },
    reload: jest.fn(async () => {
      if (isListed) place.section.current = {} as View;
    }),
  };
  void showOrders({ orders }, place);
  await jest.advanceTimersByTimeAsync(200);
  expect(place.reload).toHaveBeenCalledTimes(reloads);
  expect(scrollToView).toHaveBeenCalledTimes(isListed ? 1 : 0);
  expect(showToast).toHaveBeenCalledTimes(isListed ? 0 : 1);
});
