import { parseData } from '@/http/parseResponse';
import { createProductHost, productHeader } from '@/http/productHost';
import { showAlert } from '@/platform/alert';
import { copyText } from '@/platform/clipboard';
import { sendByWhatsApp } from '@/platform/links';
import { shareText } from '@/platform/share';
import { showToast } from '@/platform/toast';
import { logError } from '@/utils/logError';
import { flag, type Infer, list, number, record, text } from '@/utils/schema';
import { orNone } from './orNone';

/** The user's referral code and the people they invited. */
export const referralDetailsSchema = record({
  code: text,
  referral: list(record({ email: text })),
});
export type ReferralDetails = Infer<typeof referralDetailsSchema>;

const stepFields = {
  email: text,
  /** Timestamp. */
  ts: number,
  type: text,
  /** "signup" marks the friend's sign-up. */
  subType: text,
  /** "done" marks a completed step. */
  status: text,
  data: record({ benefitToReferrer: number, cashbackToOriginal: number }),
};

export const referralActivitySchema = record({
  ...stepFields,
  actions: list(record(stepFields)),
});
export type ReferralActivity = Infer<typeof referralActivitySchema>;

export const referralActivitiesSchema = record({
  activity: list(referralActivitySchema),
  totalRewards: number,
  registered: number,
  pending: number,
});
export type ReferralActivities = Infer<typeof referralActivitiesSchema>;

/** The user's personal link. */
export const refLinkDataSchema = record({
  bonds: record({ oneLink: text }),
});

/** The reward earned on a transaction, in rupees. */
export const rewardSchema = record({
  date: text,
  productName: text,
  productType: text,
  cashback: number,
  purchaseDiscount: number,
});
export type Reward = Infer<typeof rewardSchema>;

export const referralBannerSchema = record({
  /** Whether the referral banner is shown on the bonds tab. */
  show: flag,
});
export type ReferralBanner = Infer<typeof referralBannerSchema>;

const inviteText = (link?: string | null, name?: string | null) =>
  `Hi!\nI think products on Parvel Money will be a great addition to your investment portfolio and wanted to invite you to sign up. By investing, you can diversify and earn higher returns.\n\nHere's my invitation link: ${link ?? ''}\n\nHappy Investing,\n${name ?? ''}`;

const shareInvite = (message: string) => shareText({ title: 'Invite Parvel Money', message });

interface Invite {
  name?: string | null;
  refLink?: string | null;
  /** "whatsapp" or "copy"; anything else opens the share sheet. */
  action?: string;
  /** Called once the text is on the clipboard. */
  onCopied?(): void;
}

const host = createProductHost('referral', 'main');

/** The general referral programme. */
export const ReferralService = {
  setEndPoint: host.setEndPoint,

  refer: ({ refCode, friendEmail }: { refCode: string; friendEmail: string }) =>
    host.post('ref/tag', { refCode, referral: friendEmail }),

  getReferrals: () => host.get('ref/myReferrals').then(parseData(referralDetailsSchema)),
  getReferralCode: () => host.get('ref/getCode').then(parseData(text)),
  getReferralActivities: () => host.get('ref/activity').then(parseData(referralActivitiesSchema)),
  getOneLink: () => host.get('ref/getOneLink').then(parseData(refLinkDataSchema)),
  getReferralBanners: () => host.get('ref/getBanners').then(parseData(list(referralBannerSchema))),

  getRewards: () =>
    orNone(host.get('zefbonds/users/portfolio/rewards', { headers: productHeader() })).then(
      parseData(list(rewardSchema)),
    ),

  getInviteLink: (link?: string | null, name?: string | null) =>
    shareInvite(inviteText(link, name)),

  /** Shares the invite without waiting for the result. */
  socialShare({ name, refLink, action, onCopied }: Invite): void {
    const message = inviteText(refLink, name);
    if (action === 'whatsapp') {
      sendByWhatsApp(message).then(
        (isInstalled) => isInstalled || showAlert('', 'Please install WhatsApp to share.'),
        (error) => logError('Error opening WhatsApp:', error),
      );
    } else if (action === 'copy')
      copyText(message).then(onCopied, () => showToast('error', 'Something went wrong'));
    else shareInvite(message);
  },
};
