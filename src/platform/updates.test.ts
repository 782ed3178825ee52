import { showAlert } from './alert';
import { updateSource } from './updateSource';
import { restartApp, type SyncStatus, sync } from './updates';

jest.mock('./alert');
jest.mock('./updateSource', () => ({
  updateSource: { check: jest.fn(), download: jest.fn(), restart: jest.fn(), running: jest.fn() },
}));
const source = jest.mocked(updateSource);

/** Presses this button in the next alert. */
const choose = (text: string) =>
  jest.mocked(showAlert).mockImplementationOnce((_title, _message, buttons) => {
    buttons?.find((button) => button.text === text)?.onPress?.();
  });

async function syncNow(): Promise<SyncStatus[]> {
  const statuses: SyncStatus[] = [];
  const updateDialog = { title: 'App Update Available', mandatoryUpdateMessage: 'Needed' };
  const last = await sync({ updateDialog }, (status) => statuses.push(status), jest.fn());
  expect(last).toBe(statuses.at(-1));
  return statuses;
}

test('nothing downloads or restarts when there is no update or the user declines', async () => {
  source.check.mockResolvedValueOnce(undefined);
  expect(await syncNow()).toEqual(['CHECKING_FOR_UPDATE', 'UP_TO_DATE']);

  source.check.mockResolvedValueOnce({ isMandatory: false });
  choose('Ignore');
  expect((await syncNow()).at(-1)).toBe('UPDATE_IGNORED');

  await restartApp();
  expect(source.download).not.toHaveBeenCalled();
  expect(source.restart).not.toHaveBeenCalled();
});

test('a failed download reports an error; only a successful one allows a restart', async () => {
  source.check.mockResolvedValue({ isMandatory: true });
  source.download.mockRejectedValueOnce(new Error('offline'));
  choose('Continue');
  expect((await syncNow()).at(-1)).toBe('UNKNOWN_ERROR');
  await restartApp();
  expect(source.restart).not.toHaveBeenCalled();

  choose('Continue');
  expect((await syncNow()).at(-1)).toBe('UPDATE_INSTALLED');
  await restartApp();
  expect(source.restart).toHaveBeenCalledTimes(1);
});
