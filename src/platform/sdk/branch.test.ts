import { branch } from './branch';

declare const device: { openLink(link: string, parameters?: object): void };

test('links that come before any listener are delivered to the first one only', async () => {
  device.openLink('https://links.example/a', { ref_code: 'ASHA' });
  device.openLink('https://parvelmoney.example/login');
  const listener = jest.fn();
  branch.onOpenComplete(listener)();
  expect(listener.mock.calls).toEqual([
    [expect.objectContaining({ ref_code: 'ASHA' })],
    [expect.objectContaining({ '+non_branch_link': 'https://parvelmoney.example/login' })],
  ]);

  const laterListener = jest.fn();
  const unsubscribe = branch.onOpenComplete(laterListener);
  expect(laterListener).not.toHaveBeenCalled();
  await branch.openUrl('https://parvelmoney.example/refer');
  unsubscribe();
  await branch.openUrl('https://parvelmoney.example/profile');
  expect(laterListener.mock.calls).toEqual([
    [expect.objectContaining({ '+non_branch_link': 'https://parvelmoney.example/refer' })],
  ]);
});
