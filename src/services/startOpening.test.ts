import { navigationRef } from '@/platform/navigation';
import { upswingSdk } from '@/platform/sdk/upswingSdk';
import { showToast } from '@/platform/toast';
import { openFdPartner } from './openFdPartner';
import { UpswingService } from './UpswingService';

jest.mock('@/platform/toast');

afterEach(() => {
  jest.useRealTimers();
  jest.clearAllMocks();
});

test.each([
  ['takes too long', 'home', 16_000, 1],
  ['comes after the user has opened another tab', 'bonds', 4000, 0],
])('a session that %s opens nothing', async (_, segment, delay, toasts) => {
  jest.useFakeTimers();
  const open = jest.spyOn(upswingSdk, 'open').mockResolvedValue();
  const route = { key: 'home', name: 'HomeScreen', params: { segment: 'home' } };
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockImplementation(() => route);
  jest
    .spyOn(UpswingService, 'fetchPartnerSession')
    .mockImplementation(() => new Promise((resolve) => setTimeout(resolve, delay, {})));
  const visit = openFdPartner('');
  route.params.segment = segment;
  await jest.advanceTimersByTimeAsync(20_000);

  expect(await visit).toBe(false);
  expect(open).not.toHaveBeenCalled();
  expect(showToast).toHaveBeenCalledTimes(toasts);
});
