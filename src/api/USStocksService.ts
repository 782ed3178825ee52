import { apiClient } from '@/http/apiClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { NO_TIMEOUT } from '@/http/noTimeout';
import { parseData, parseEnvelope } from '@/http/parseResponse';
import { type Infer, list, number, record, required, text } from '@/utils/schema';
import { orNone } from './orNone';

/** The user's account at the US stocks trading partner. */
export const usStocksKycStatusSchema = record({
  /** Set only once the user has an account. */
  customerId: text,
  /** Why there is no account yet. */
  accountReason: text,
});
export type USStocksKycStatus = Infer<typeof usStocksKycStatusSchema>;

/** Prices are in US dollars. */
export const usStockAssetSchema = record({
  /** The ticker symbol. */
  code: required(text),
  company: text,
  logo: text,
  price: number,
  change: number,
  percentChange: number,
});
export type USStockAsset = Infer<typeof usStockAssetSchema>;

/** The details the partner requires to open an account. */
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

/** The partner page to open: home, baskets or a single stock. */
export interface SSOTarget {
  type?: '' | 'stacks' | 'stocks';
  symbol?: string;
}

export interface StocksQuery {
  page?: number;
  perPage?: number;
  sortBy?: string;
}

const urlFor = (path: string) => `${ZEF_ENDPOINT}internationalEquities/stockAll/${path}`;

/** US stocks. */
export const USStocksService = {
  getSSOLink: ({ type, symbol }: SSOTarget = {}) =>
    apiClient
      .post(urlFor('user/sso'), {
        ...(type && { type }),
        ...(symbol && { symbol }),
      })
      .then(parseData(record({ ssoLink: text }))),

  initializeUser: (request: InitializeUserRequest) =>
    apiClient.post(urlFor('user/initialize'), request, NO_TIMEOUT).then(parseEnvelope),

  fetchStocksList: ({ page = 1, perPage = 3, sortBy = 'popular' }: StocksQuery = {}) =>
    apiClient
      .get(urlFor('market/screener'), {
        params: { page, sortBy, perPage },
      })
      .then(parseData(list(usStockAssetSchema))),

  fetchUserKycStatus: () =>
    orNone(apiClient.get(urlFor('user/kyc/status?refresh=1'))).then(
      parseData(usStocksKycStatusSchema),
    ),
};
