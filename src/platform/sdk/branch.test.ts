import { branch } from './branch';

declare const device: { openLink(link: string, parameters?: object): void };

test('the launch link is delivered to the first listener only', async () => {
  device.openLink('https://links.example/a', { ref_code: 'ASHA' });
  const listener = jest.fn();
  branch.onOpenComplete(listener)();
  expect(listener).toHaveBeenCalledWith(expect.objectContaining({ ref_code: 'ASHA' }));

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
