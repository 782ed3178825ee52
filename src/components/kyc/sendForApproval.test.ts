import { startSandboxAs } from '@/testing/sandbox';
import { sendForApproval } from './sendForApproval';

test('calls that overlap share one request', async () => {
  const { requests } = await startSandboxAs('9000000003');
  expect(await Promise.all([sendForApproval(), sendForApproval()])).toEqual([true, true]);
  await sendForApproval();
  expect(requests.filter(({ url }) => url.pathname.endsWith('processUserDocuments'))).toHaveLength(
    2,
  );
});
