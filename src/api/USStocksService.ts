import { type ApiResponse, apiClient } from '@/http/apiClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { NO_TIMEOUT } from '@/http/noTimeout';

/** The user's account with the partner on whose platform US stocks are traded. */
export interface USStocksKycStatus {
  /** Only who has an account has one. */
  customerId?: string;
  /** Why there is no account yet. */
  accountReason?: string;
}

/** Prices are in US dollars. */
export interface USStockAsset {
  /** The ticker symbol. */
  code: string;
  company?: string;
  logo?: string;
  price?: number;
  change?: number;
  percentChange?: number;
}

/** What the partner has to know to open an account. */
export interface InitializeUserRequest {
  employmentType: string;
  employmentStatus: string;
  usTaxPayer: false;
  networthLiquid: string;
  networthTotal: string;
  investmentExperience: string;
  annualIncome: string;
  directorOf: null;
  politicallyExposedNames: null;
  rule14b: true;
  dataSharing: true;
  termsOfUse: true;
  privacyPolicy: true;
  customerAgreement: true;
  stockalTermsOfUse: true;
  marketDataAgreement: true;
}

/** Where the partner's platform opens: at its start, at the baskets, or at one stock. */
export interface SSOTarget {
  type?: '' | 'stacks' | 'stocks';
  symbol?: string;
}

export interface StocksQuery {
  page?: number;
  perPage?: number;
  sortBy?: string;
}

const address = (path: string) => `${ZEF_ENDPOINT}internationalEquities/stockAll/${path}`;

/** US stocks. Every request returns the server's answer untouched. */
export const USStocksService = {
  getSSOLink: ({ type, symbol }: SSOTarget = {}) =>
    apiClient.post<ApiResponse<{ ssoLink?: string }>>(address('user/sso'), {
      ...(type && { type }),
      ...(symbol && { symbol }),
    }),

  initializeUser: (request: InitializeUserRequest) =>
    apiClient.post<ApiResponse>(address('user/initialize'), request, NO_TIMEOUT),

  fetchStocksList: ({ page = 1, perPage = 3, sortBy = 'popular' }: StocksQuery = {}) =>
    apiClient.get<ApiResponse<USStockAsset[]>>(address('market/screener'), {
      params: { page, sortBy, perPage },
    }),

  fetchUserKycStatus: () =>
    apiClient.get<ApiResponse<USStocksKycStatus>>(address('user/kyc/status?refresh=1')),
};
