import type { NavigationProp } from '@react-navigation/native';
import { type SSOTarget, type USStocksKycStatus, USStocksService } from '@/api/USStocksService';
import type { FlowState } from '@/hooks/useFlowState';
import { errorMessage, HttpError } from '@/http/HttpError';
import { logAndRethrow } from '@/http/logFailure';
import { requireSuccess } from '@/http/requireSuccess';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { askUser } from '@/services/askUser';
import { ageOf } from '@/services/journal/entries';
import type { RouteParams } from '@/services/routeParams';
import { store } from '@/store/store';
import { takesTooLong } from '@/utils/takesTooLong';
import { needsAccount } from './eligibility';
import { readAccount, readKyc } from './readAccount';
import { applications, findApplication, mayBeRejected, STILL_PENDING } from './setup/applications';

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

/** The status may be that from before the application. */
function showDelay({ accountReason }: USStocksKycStatus): void {
  const isNew = accountReason && accountReason !== findApplication()?.earlierReason;
  showToast('error', isNew ? accountReason.toLowerCase() : STILL_PENDING);
}

/** Only the user can tell whether the partner's reason is a rejection. */
const askToApplyAgain = ({ accountReason }: USStocksKycStatus) =>
  askUser(
    'You have already applied',
    `${accountReason ? `The answer was: “${accountReason}”. ` : ''}Apply again only if your application was rejected.`,
    { yes: 'Apply again', no: 'Cancel' },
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
    const next = request();
    if ((await takesTooLong(next)) && isAwaited()) goTo({ name: 'processing', isSlow: true });
    try {
      const step = await next;
      if (isAwaited()) goTo(step);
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

  /** The user may have stopped waiting, or a link may have opened another tab or screen. */
  const isShown = () =>
    currentStep().name === 'processing' && isMounted() && page().navigation.isFocused();

  /** An open application learns from the status, too. The next step tells all but that it was lost. */
  async function checkAccount(failure?: string): Promise<USStocksKycStatus> {
    const application = findApplication();
    if (!application) return readAccount(failure);
    const age = ageOf(application);
    const account = await readAccount(failure);
    const stopPresenting = applications.present(application.id, ({ stage }, { type }) => {
      const isLost = stage === 'ended' && type === 'error';
      return isShown() && !isLost ? Promise.resolve() : undefined;
    });
    await applications.receive(application.id, { type: 'status', account, age });
    stopPresenting();
    return account;
  }

  const openNewAccount = () =>
    showProcessing(async () => {
      const account = await checkAccount(NEW_ACCOUNT_CHECK_FAILED);
      if (account.customerId) return openPlatform({});
      showDelay(account);
      return READY;
    });

  const openKyc = () => page().navigation.navigate('UserKyc', { source: 'usstocks' });

  const openForms = () =>
    page().navigation.navigate('AccountSetupScreen', {
      navigationCallback: ({ refresh }) => {
        if (refresh) void openNewAccount();
      },
    });

  function openSetup(account: USStocksKycStatus): PartnerStep {
    const application = findApplication();
    if (application && mayBeRejected(application)) {
      if (isShown()) void applyAgain(application.id, account);
    } else if (application) throw new HttpError('notSent', undefined, STILL_PENDING);
    else if (isShown()) openForms();
    return READY;
  }

  async function applyAgain(id: string, account: USStocksKycStatus) {
    if (!(await askToApplyAgain(account))) return;
    await applications.receive(id, { type: 'applyAgain' });
    open();
  }

  async function getNextStep(target: SSOTarget): Promise<PartnerStep> {
    // Either may have changed since it was loaded, and nobody may apply for a second account.
    const isApproved = store.getState().userKYC.kycStatus === 'SUCCESSFUL';
    if (!isApproved && (await readKyc()) !== 'SUCCESSFUL') {
      if (isShown()) openKyc();
      return READY;
    }
    if (!store.getState().usStocks.kyc.customerId) {
      const account = await checkAccount();
      if (!account.customerId) return openSetup(account);
    }
    return openPlatform(target);
  }

  function open(target: SSOTarget = {}) {
    if (currentStep().name !== 'ready') return;
    const { userKYC, usStocks } = store.getState();
    // A submitted KYC may have been approved since. The forms look for an account themselves before they are sent.
    const isAwaited = userKYC.isSubmitted || findApplication() !== undefined;
    if (isAwaited || !needsAccount(userKYC, usStocks)) {
      void showProcessing(() => getNextStep(target));
    } else if (userKYC.kycStatus === 'SUCCESSFUL') openForms();
    else openKyc();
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
