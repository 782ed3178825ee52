import { BullionsService } from '@/api/BullionsService';
import { errorMessage, isCancelled, isTurnedDown } from '@/http/HttpError';
import { logUnlessRefused } from '@/http/logFailure';
import { oneAtATime } from '@/http/oneAtATime';
import { requireSuccess } from '@/http/requireSuccess';
import { waitSignedIn } from '@/http/signOutWatch';
import { takesTooLong } from '@/utils/takesTooLong';
import { setActiveProductCode, setPortfolio, setSignUpError } from './bullions';
import { getBullionKycStatus, getBullionProducts, getPriceHistory } from './catalogue';
import {
  getActiveBullionSubscriptions,
  getBullionPortfolio,
  getBullionSubscriptionPlans,
} from './holdings';
import type { Operation } from './operation';
import { ensureSignedIn, loginViaSso } from './signIn';
import type { BullionsState } from './state';

/** The partner needs a moment to open an account. */
const SIGN_UP_MS = 1000;
const MAX_SIGN_UPS = 3;

const SLOW = 'This is taking longer than usual. Please try again in a few minutes.';

const signUps = oneAtATime<boolean>();

/** Resolves with whether to look for the account: it may exist although the response was lost. */
const createAccount =
  (tries: number): Operation<Promise<boolean>> =>
  async (dispatch) => {
    if (tries === MAX_SIGN_UPS) {
      dispatch(setSignUpError(SLOW));
      return false;
    }
    const signUp = signUps.run('account', async () => {
      await requireSuccess(BullionsService.createUserAccount());
      // Until the account is there, another page would open a second one.
      return waitSignedIn(SIGN_UP_MS);
    });
    if (await takesTooLong(signUp)) {
      dispatch(setSignUpError(SLOW));
      return false;
    }
    try {
      return await signUp;
    } catch (error) {
      if (isCancelled(error)) return false;
      logUnlessRefused('Unable to create user account for Bullion due to', error);
      // A second one may be refused because the first has opened an account.
      dispatch(setSignUpError(tries > 0 ? SLOW : errorMessage(error)));
      if (isTurnedDown(error)) return false;
      return waitSignedIn(SIGN_UP_MS);
    }
  };

/** Loads the products unless they are known, and their prices on request. */
const loadCatalogue =
  ({ withPrices }: { withPrices: boolean }): Operation<Promise<boolean>> =>
  async (dispatch, getState) => {
    const known = getState().bullions.products;
    if (withPrices) for (const { code } of known) void dispatch(getPriceHistory(code));
    const isLoaded = known.length > 0 || (await dispatch(getBullionProducts({ withPrices })));
    const { products, activeProductCode } = getState().bullions;
    const isOffered = products.some(({ code }) => code === activeProductCode);
    if (products[0] && !isOffered) dispatch(setActiveProductCode(products[0].code));
    return isLoaded;
  };

export const loadSips = (): Operation<void> => (dispatch, getState) => {
  if (Object.keys(getState().bullions.subscriptionPlans).length === 0) {
    void dispatch(getBullionSubscriptionPlans());
  }
  void dispatch(getActiveBullionSubscriptions());
};

interface Options {
  /** Opens an account at the partner for a user who has none. */
  signsUp?: boolean;
  /** For pages that show no price charts, and load the SIPs themselves if they show them. */
  onlyHoldings?: boolean;
  /** Whether the screen that needs the account is still there. */
  isNeeded?(): boolean;
}

/**
 * Signs the user in at the partner if need be, and loads the products and the holdings. Resolves
 * with whether both are known: a failure must not pass for an empty portfolio.
 */
export const loadAccount =
  ({
    signsUp = false,
    onlyHoldings = false,
    isNeeded = () => true,
  }: Options = {}): Operation<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isRegistered = () => getState().bullions.kycStatus.is_registered === true;
    // A refused status says nothing about the holdings.
    const hasNoAccount = () => getState().bullions.kycStatus.is_registered === false;
    dispatch(setSignUpError(undefined));
    // A page that has nothing to show gives the reason itself.
    await dispatch(ensureSignedIn(hasHoldings(getState().bullions) ? loginViaSso : undefined));
    if (!getState().bullions.ssoToken) return false;

    const catalogue = dispatch(loadCatalogue({ withPrices: !onlyHoldings }));
    let status = isRegistered() && onlyHoldings ? undefined : dispatch(getBullionKycStatus());
    if (!isRegistered()) {
      if (!(await status)) return false;
      if (hasNoAccount()) dispatch(setPortfolio({})); // so that the page needn't wait for the account
      if (!isRegistered() && !signsUp) return hasNoAccount() && catalogue;
      for (let tries = 0; !isRegistered(); tries++) {
        // Prices can be read without an account. Whoever trades tries again.
        const isOpened = isNeeded() && (await dispatch(createAccount(tries)));
        if (!isOpened) return hasNoAccount() && catalogue;
        status = dispatch(getBullionKycStatus());
        if (!(await status)) return false;
      }
    }
    if (!onlyHoldings) dispatch(loadSips());
    return (await dispatch(getBullionPortfolio())) && catalogue;
  };

/** Why the user couldn't be signed in at the partner, or has no account there. */
export const accountError = ({ loginError, signUpError }: BullionsState): string | undefined =>
  loginError ?? signUpError;

/** Whether the holdings have been loaded, or the partner has said that there are none. */
export const hasHoldings = (bullions: BullionsState): boolean =>
  bullions.products.length > 0 &&
  !bullions.portfolioIssue &&
  (bullions.kycStatus.is_registered === false || bullions.hasLoadedPortfolio);

/** Whether a product can be traded: a screen may be opened before the gold tab has been. */
export const canTrade = ({
  ssoToken,
  kycStatus,
  products,
  activeProductCode,
}: BullionsState): boolean =>
  ssoToken !== '' &&
  kycStatus.is_registered === true &&
  products.some(({ code }) => code === activeProductCode);
