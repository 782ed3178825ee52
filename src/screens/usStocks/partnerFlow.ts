import type { NavigationProp } from '@react-navigation/native';
import { type SSOTarget, USStocksService } from '@/api/USStocksService';
import type { FlowState } from '@/hooks/useFlowState';
import { errorMessage } from '@/http/HttpError';
import { logAndRethrow } from '@/http/logFailure';
import { requireSuccess } from '@/http/requireSuccess';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import type { RouteParams } from '@/services/routeParams';
import { store } from '@/store/store';
import { readAccount, readKyc } from './readAccount';
import { requireNoPendingApplication } from './setup/openAccount';

export type PartnerStep =
  | { name: 'ready' }
  /** Its sheet can't be closed, so every outcome must end this step. */
  | { name: 'processing' }
  /** On the partner's platform. The link signs the user in, once: never log it. */
  | { name: 'partner'; target: SSOTarget; ssoLink: string };

export interface PartnerPage {
  navigation: Pick<NavigationProp<RouteParams>, 'navigate' | 'isFocused'>;
}

export const READY: PartnerStep = { name: 'ready' };

const NO_LINK = 'Something went wrong';
const NEW_ACCOUNT_CHECK_FAILED =
  'Your account is being set up, but we could not check on it. Please try again in a moment.';

/** Leads to the partner's platform, or to what the user must do before. */
export function createPartnerFlow(state: FlowState<PartnerStep, PartnerPage>) {
  const { currentStep, page, isMounted, goTo } = state;

  async function showProcessing(request: () => Promise<PartnerStep>) {
    const hasSignedOut = watchSignOut();
    goTo({ name: 'processing' });
    try {
      goTo(await request());
    } catch (error) {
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
      const { customerId, accountReason } = await readAccount(NEW_ACCOUNT_CHECK_FAILED);
      if (customerId) return openPlatform({});
      if (accountReason) showToast('error', accountReason.toLowerCase());
      return READY;
    });

  /** A link may have opened another tab or screen since the press. */
  const isShown = () => isMounted() && page().navigation.isFocused();

  function openKyc(): PartnerStep {
    if (isShown()) page().navigation.navigate('UserKyc', { source: 'usstocks' });
    return READY;
  }

  function openSetup(): PartnerStep {
    requireNoPendingApplication();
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
      const { customerId } = await readAccount();
      if (!customerId) return openSetup();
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
    if (currentStep().name === 'partner') goTo(READY);
  }

  return { open, reopen, close };
}
