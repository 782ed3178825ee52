import { branch } from './branch';

declare const device: { openLink(link: string, parameters?: object): void };

test('the link that started the app waits for whoever listens first', async () => {
  device.openLink('https://links.example/a', { ref_code: 'ASHA' });
  const heard = jest.fn();
  branch.onOpenComplete(heard)();
  expect(heard).toHaveBeenCalledWith(expect.objectContaining({ ref_code: 'ASHA' }));

  const later = jest.fn();
  const end = branch.onOpenComplete(later);
  expect(later).not.toHaveBeenCalled();
  await branch.openUrl('https://parvelmoney.example/refer');
  end();
  await branch.openUrl('https://parvelmoney.example/profile');
  expect(later.mock.calls).toEqual([
    [expect.objectContaining({ '+non_branch_link': 'https://parvelmoney.example/refer' })],
  ]);
});
