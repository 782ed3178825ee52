import type { NavigationProp } from '@react-navigation/native';
import { type SSOTarget, type USStocksKycStatus, USStocksService } from '@/api/USStocksService';
import type { FlowState } from '@/hooks/useFlowState';
import { errorMessage } from '@/http/HttpError';
import { logAndRethrow } from '@/http/logFailure';
import { requireSuccess } from '@/http/requireSuccess';
import { watchSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { showToast } from '@/platform/toast';
import type { RouteParams } from '@/services/routeParams';
import { store } from '@/store/store';
import { withMaxBlock } from '@/utils/maxBlock';
import { readAccount, readKyc } from './readAccount';
import {
  applications,
  followReview,
  requireNoPendingApplication,
  STILL_PENDING,
} from './setup/openAccount';

export type PartnerStep =
  | { name: 'ready' }
  /** Its sheet can't be closed until the requests are slow, so every outcome must end this step. */
  | { name: 'processing'; isSlow?: boolean }
  /** On the partner's platform. The link signs the user in, once: never log it. */
  | { name: 'partner'; target: SSOTarget; ssoLink: string };

export interface PartnerPage {
  navigation: Pick<NavigationProp<RouteParams>, 'navigate' | 'isFocused'>;
}

export const READY: PartnerStep = { name: 'ready' };

const NO_LINK = 'Something went wrong';
const NEW_ACCOUNT_CHECK_FAILED =
  'Your account is being set up, but we could not check on it. Please try again in a moment.';

const showDelay = ({ accountReason }: USStocksKycStatus) =>
  showToast('error', accountReason ? accountReason.toLowerCase() : STILL_PENDING);

/** Only the user can tell whether the partner's reason is a rejection. */
const showReviewAlert = ({ accountReason }: USStocksKycStatus, applyAgain: () => void) =>
  showAlert(
    'You have already applied',
    `${accountReason ? `The answer was: “${accountReason}”. ` : ''}Apply again only if your application was rejected.`,
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Apply again', onPress: applyAgain },
    ],
  );

/** Leads to the partner's platform, or to what the user must do before. */
export function createPartnerFlow(state: FlowState<PartnerStep, PartnerPage>) {
  const { currentStep, page, isMounted, goTo } = state;

  let latest = 0;

  async function showProcessing(request: () => Promise<PartnerStep>) {
    const hasSignedOut = watchSignOut();
    latest += 1;
    const id = latest;
    const isAwaited = () => id === latest;
    goTo({ name: 'processing' });
    try {
      const next = await withMaxBlock(
        request(),
        () => isAwaited() && goTo({ name: 'processing', isSlow: true }),
      );
      if (isAwaited()) goTo(next);
    } catch (error) {
      if (!isAwaited()) return;
      goTo(READY);
      if (hasSignedOut() || !isMounted()) return;
      showToast('error', errorMessage(error, NO_LINK));
    }
  }

  async function signOn(target: SSOTarget): Promise<PartnerStep> {
    const request = USStocksService.getSSOLink(target);
    const { data } = await requireSuccess(request, { fallback: NO_LINK, allowMissingFlag: true });
    if (!data?.ssoLink) throw new Error('No SSO link received');
    return { name: 'partner', target, ssoLink: data.ssoLink };
  }

  const openPlatform = (target: SSOTarget) => signOn(target).catch(logAndRethrow('SSO Link'));

  const openNewAccount = () =>
    showProcessing(async () => {
      const account = await readAccount(NEW_ACCOUNT_CHECK_FAILED);
      if (account.customerId) return openPlatform({});
      showDelay(account);
      return READY;
    });

  /** The user may have stopped waiting, or a link may have opened another tab or screen. */
  const isShown = () =>
    currentStep().name === 'processing' && isMounted() && page().navigation.isFocused();

  function openKyc(): PartnerStep {
    if (isShown()) page().navigation.navigate('UserKyc', { source: 'usstocks' });
    return READY;
  }

  async function openSetup(account: USStocksKycStatus): Promise<PartnerStep> {
    const reviewed = await followReview(account);
    if (reviewed) {
      const applyAgain = () => applications.remove(reviewed.id).then(() => open());
      if (isShown()) showReviewAlert(account, applyAgain);
      return READY;
    }
    if (applications.list()[0]?.isAccepted) {
      showDelay(account);
      return READY;
    }
    await requireNoPendingApplication();
    const navigationCallback = ({ refresh }: { refresh: boolean }) => {
      if (refresh) void openNewAccount();
    };
    if (isShown()) page().navigation.navigate('AccountSetupScreen', { navigationCallback });
    return READY;
  }

  async function getNextStep(target: SSOTarget): Promise<PartnerStep> {
    // Either may have changed since it was loaded, and nobody may apply for a second account.
    if (store.getState().userKYC.kycStatus !== 'SUCCESSFUL') {
      const { kycStatus } = await readKyc();
      if (kycStatus !== 'SUCCESSFUL') return openKyc();
    }
    if (!store.getState().usStocks.kyc.customerId) {
      const account = await readAccount();
      if (!account.customerId) return openSetup(account);
    }
    return openPlatform(target);
  }

  function open(target: SSOTarget = {}) {
    if (currentStep().name === 'ready') void showProcessing(() => getNextStep(target));
  }

  function reopen() {
    const step = currentStep();
    if (step.name === 'partner') void showProcessing(() => openPlatform(step.target));
  }

  function close() {
    latest += 1;
    goTo(READY);
  }

  return { open, reopen, close };
}
