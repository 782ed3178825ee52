import { createProductHost, forProduct } from '@/http/productHost';
import { showAlert } from '@/platform/alert';
import { copyText } from '@/platform/clipboard';
import { canOpenUrl, openUrl } from '@/platform/links';
import { shareText } from '@/platform/share';
import { logError } from '@/utils/logError';

/** The user's own code, and whom they have invited. */
export interface ReferralDetails {
  code?: string;
  referral?: { email?: string }[];
}

interface ReferralStep {
  email?: string;
  /** When. */
  ts?: number;
  type?: string;
  /** "signup" marks the friend's sign-up. */
  subType?: string;
  /** "done" marks a completed step. */
  status?: string;
  data?: { benefitToReferrer?: number; cashbackToOriginal?: number };
}

export interface ReferralActivity extends ReferralStep {
  actions?: ReferralStep[];
}

export interface ReferralActivities {
  activity?: ReferralActivity[];
  totalRewards?: number;
  registered?: number;
  pending?: number;
}

/** The user's personal link. */
export interface RefLinkData {
  bonds?: { oneLink?: string };
}

/** What a transaction earned on top, in rupees. */
export interface Reward {
  date?: string;
  productName?: string;
  productType?: string;
  cashback?: number;
  purchaseDiscount?: number;
}

export interface ReferralBanner {
  /** Whether the programme is advertised over the bonds tab. */
  show?: boolean;
}

const inviteText = (link?: string | null, name?: string | null) =>
  `Hi!\nI think products on Parvel Money will be a great addition to your investment portfolio and wanted to invite you to sign up. By investing, you can diversify and earn higher returns.\n\nHere's my invitation link: ${link ?? ''}\n\nHappy Investing,\n${name ?? ''}`;

const shareInvite = (message: string) => shareText({ title: 'Invite Parvel Money', message });

async function sendByWhatsApp(message: string): Promise<void> {
  const url = `whatsapp://send?text=${encodeURIComponent(message)}`;
  try {
    if (await canOpenUrl(url)) await openUrl(url);
    else showAlert('', 'Please install WhatsApp to share.');
  } catch (error) {
    logError('Error opening WhatsApp:', error);
  }
}

interface Invite {
  name?: string | null;
  refLink?: string | null;
  /** "whatsapp" or "copy"; anything else opens the share sheet. */
  action?: string;
}

const host = createProductHost('referral', 'main');

/** The general referral programme. Every request returns the server's answer untouched. */
export const ReferralService = {
  setEndPoint: host.setEndPoint,

  refer: ({ refCode, friendEmail }: { refCode: string; friendEmail: string }) =>
    host.post('ref/tag', { refCode, referral: friendEmail }),

  getReferrals: () => host.get<ReferralDetails>('ref/myReferrals'),
  getReferralCode: () => host.get<string>('ref/getCode'),
  getReferralActivities: () => host.get<ReferralActivities>('ref/activity'),
  getOneLink: () => host.get<RefLinkData>('ref/getOneLink'),
  getReferralBanners: () => host.get<ReferralBanner[]>('ref/getBanners'),

  getRewards: () =>
    host.get<Reward[]>('zefbonds/users/portfolio/rewards', { headers: forProduct() }),

  getInviteLink: (link?: string | null, name?: string | null) =>
    shareInvite(inviteText(link, name)),

  /** Hands the invite on without waiting for what becomes of it. */
  socialShare({ name, refLink, action }: Invite): void {
    const message = inviteText(refLink, name);
    if (action === 'whatsapp') void sendByWhatsApp(message);
    else if (action === 'copy') copyText(message).catch(() => {});
    else shareInvite(message);
  },
};
