import type { NavigationProp } from '@react-navigation/native';
import { type SSOTarget, USStocksService } from '@/api/USStocksService';
import type { FlowState } from '@/hooks/useFlowState';
import { errorMessage } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { requireSuccess } from '@/http/requireSuccess';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import type { RouteParams } from '@/services/routeParams';
import { store } from '@/store/store';
import { fetchKYCState } from '@/store/userKYC/operations';
import { fetchUserKyc } from '@/store/usStocks';

export type PartnerStep =
  | { name: 'ready' }
  /** Its sheet can't be closed, so every outcome must end this step. */
  | { name: 'processing' }
  /** On the partner's platform. The link signs the user in: never log it. */
  | { name: 'partner'; ssoLink: string };

export interface PartnerPage {
  navigation: Pick<NavigationProp<RouteParams>, 'navigate' | 'isFocused'>;
}

export const READY: PartnerStep = { name: 'ready' };

const FALLBACK = 'Something went wrong';

/** Leads to the partner's platform, or to what the user must do before. */
export function createPartnerFlow(state: FlowState<PartnerStep, PartnerPage>) {
  const { currentStep, page, isMounted, goTo } = state;

  async function process(request: () => Promise<PartnerStep>) {
    const hasSignedOut = watchSignOut();
    goTo({ name: 'processing' });
    try {
      goTo(await request());
    } catch (error) {
      goTo(READY);
      if (hasSignedOut() || !isMounted()) return;
      logFailure('SSO Link', error);
      // The store's operations reject with the message itself.
      showToast('error', typeof error === 'string' ? error : errorMessage(error, FALLBACK));
    }
  }

  async function signOn(target: SSOTarget): Promise<PartnerStep> {
    const request = USStocksService.getSSOLink(target);
    const { data } = await requireSuccess(request, { fallback: FALLBACK });
    if (!data?.ssoLink) throw new Error('No SSO link received');
    return { name: 'partner', ssoLink: data.ssoLink };
  }

  /** Opens the partner's home page, once an account has been set up. */
  const openNewAccount = () =>
    process(async () => {
      const { customerId, accountReason } = await store.dispatch(fetchUserKyc()).unwrap();
      if (customerId) return signOn({});
      if (accountReason) showToast('error', accountReason.toLowerCase());
      return READY;
    });

  function openKyc(): PartnerStep {
    const { navigation } = page();
    if (navigation.isFocused()) navigation.navigate('UserKyc', { source: 'usstocks' });
    return READY;
  }

  function openSetup(): PartnerStep {
    const navigationCallback = ({ refresh }: { refresh: boolean }) => {
      if (refresh) void openNewAccount();
    };
    const { navigation } = page();
    if (navigation.isFocused()) navigation.navigate('AccountSetupScreen', { navigationCallback });
    return READY;
  }

  function open(target: SSOTarget = {}) {
    if (currentStep().name !== 'ready') return;
    const { kycStatus, loading, hasLoadFailed } = store.getState().userKYC;
    const isApproved = kycStatus === 'SUCCESSFUL';
    const isKycKnown = isApproved || !(loading || hasLoadFailed);
    if (isKycKnown && !isApproved) return void openKyc();

    return process(async () => {
      if (!isKycKnown) {
        const kyc = await store.dispatch(fetchKYCState()).unwrap();
        if (kyc.kycStatus !== 'SUCCESSFUL') return openKyc();
      }
      if (store.getState().usStocks.kyc.customerId) return signOn(target);
      // An account may have been opened since, and nobody may apply for a second one.
      const { customerId } = await store.dispatch(fetchUserKyc()).unwrap();
      return customerId ? signOn(target) : openSetup();
    });
  }

  function close() {
    if (currentStep().name === 'partner') goTo(READY);
  }

  return { open, openNewAccount, close };
}
