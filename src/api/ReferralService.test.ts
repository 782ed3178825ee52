import { Linking, Share } from 'react-native';
import { SESSION_KEY } from '@/http/session';
import { showAlert } from '@/platform/alert';
import { copyText } from '@/platform/clipboard';
import { storage } from '@/platform/storage';
import { startSandbox } from '@/testing/sandbox';
import { ReferralService } from './ReferralService';
import { WaitlistService } from './WaitlistService';

jest.mock('@/platform/alert');
jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn(async () => {}) }));

const link = 'https://parvelmoney.example/invite/MEERA503';
const invite = `Hi!
I think products on Parvel Money will be a great addition to your investment portfolio and wanted to invite you to sign up. By investing, you can diversify and earn higher returns.

Here's my invitation link: ${link}

Happy Investing,
Meera`;

/** Flushes the pending `Linking` promises. */
const flushPromises = () => new Promise(setImmediate);

test('the full invite text goes to the chosen channel', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'dismissedAction' });
  const canOpen = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const send = (action?: string) =>
    ReferralService.socialShare({ name: 'Meera', refLink: link, action });

  send('copy');
  expect(copyText).toHaveBeenCalledWith(invite);
  send('share');
  ReferralService.getInviteLink(link, 'Meera');
  const shared = { title: 'Invite Parvel Money', message: invite };
  expect(share.mock.calls).toEqual([[shared], [shared]]);

  send('whatsapp');
  await flushPromises();
  expect(open).toHaveBeenCalledWith(`whatsapp://send?text=${encodeURIComponent(invite)}`);
  canOpen.mockResolvedValue(false);
  send('whatsapp');
  await flushPromises();
  expect(open).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledWith('', 'Please install WhatsApp to share.');

  ReferralService.getInviteLink();
  expect(share.mock.lastCall?.[0]).toMatchObject({
    message: expect.stringMatching(/invitation link: \n\nHappy Investing,\n$/),
  });
});

test('referral and waitlist requests succeed against the sandbox', async () => {
  const sandbox = startSandbox();
  const session = await sandbox.control('sign-in', { phone: '9000000003' });
  await storage.setItem(SESSION_KEY, JSON.stringify(session));

  const { data: details } = await ReferralService.getReferrals();
  const refCode = details.data?.code ?? '';
  expect((await WaitlistService.getReferralCode()).data.data).toBe(refCode);
  const friendEmail = 'nisha@mail.example';
  await ReferralService.refer({ refCode, friendEmail });
  expect(sandbox.requests.at(-1)?.body).toMatchObject({ refCode, referral: friendEmail });
  const { data: after } = await ReferralService.getReferrals();
  expect(after.data?.referral).toContainEqual({ email: friendEmail });

  await ReferralService.getRewards();
  expect(sandbox.requests.at(-1)?.headers.get('x-product')).toBe('zefbonds:default');
  const { data: ranking } = await WaitlistService.getRank();
  expect(ranking.data?.rank).toBeGreaterThan(0);
  expect(sandbox.requests.at(-1)).toMatchObject({ body: { product: 'parvelSubscription' } });
  expect(sandbox.requests.at(-1)?.headers.get('x-product')).toBe('zefbonds:parvelSubscription');
});
