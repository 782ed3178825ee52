import { showAlert } from '@/platform/alert';
import { coverScreen } from '@/platform/covers';
import { navigationRef } from '@/platform/navigation';
import { sync } from '@/platform/updates';
import { CodePushService } from './CodePushService';

jest.mock('@/platform/alert');
jest.mock('@/platform/updates', () => ({
  sync: jest.fn(async () => 'UPDATE_INSTALLED'),
  runningUpdate: async () => undefined,
}));

test('an installed update asks for the restart only where that ends nothing', async () => {
  jest.useFakeTimers();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const state = jest.spyOn(navigationRef, 'getRootState');
  const stay = async (name: string, params?: object) => {
    state.mockReturnValue({ routes: [{ name, params }] } as never);
    await jest.advanceTimersByTimeAsync(5000);
  };

  await stay('UserKyc');
  CodePushService.init();
  jest.mocked(sync).mock.calls[0]?.[1]('UPDATE_INSTALLED');
  await stay('UserKyc');
  await stay('HomeScreen', { segment: 'bullion' });
  const uncover = coverScreen();
  await stay('HomeScreen');
  expect(showAlert).not.toHaveBeenCalled();

  uncover();
  await stay('HomeScreen');
  expect(showAlert).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
