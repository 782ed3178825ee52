/*
 * Serves two pages of fixed legal texts, one in the name of the partner's support and one in the
 * name of the broker. Both handlers pass a list of topics to the same page builder and read
 * nothing from the request, so the pages look the same for everyone and need no session. The names
 * come from the module that renders the account pages, which keeps the two in agreement.
 */
import { type Topic, topicsPage } from '../partners/page';
import { createRouter } from '../router';
import { BROKER, PARTNER } from './pages';

/**
 * Each topic is a pair of heading and text, in this order. The topics are passed on in the order
 * of the list.
 */
const PLATFORM_TERMS: Topic[] = [
  [
    'Terms and conditions of the platform',
    'You use the platform for your own investments, not on behalf of others. We show prices and news as we receive them from the exchanges, and may suspend a feature for maintenance. We charge no fee for holding your account; the fee for each order is shown before you confirm it.',
  ],
  [
    'User agreement for investing in US stocks',
    'Money that you remit counts towards your yearly limit under the Liberalised Remittance Scheme, and your bank may collect tax on it at source. You declare foreign shares and dividends in your Indian tax return. Dividends reach you after US withholding tax of 25%, for which you can claim credit in India.',
  ],
  [
    'Broker disclaimer',
    'We pass your orders to a US broker, who executes them and holds your shares. Neither we nor the broker recommend any security. Share prices and the exchange rate can fall, and you may get back less than you invested.',
  ],
];

/**
 * These headings have counterparts among the flags that `validateApplication` requires to be true:
 * `marketDataAgreement`, `customerAgreement` and `rule14b`. A user cannot open an account without
 * accepting them.
 */
const BROKER_TERMS: Topic[] = [
  [
    'Market data agreement',
    'Prices are for your personal use. You are a non-professional subscriber: you are not registered with a securities regulator, and do not pass the data on.',
  ],
  [
    'Broker customer agreement',
    'The broker opens a cash account in your name: you can buy only with money that has arrived, and cannot sell what you do not hold. Orders for fractions of a share are executed during market hours. Your shares are protected by SIPC up to USD 500,000, cash up to USD 250,000. This does not cover losses in value.',
  ],
  [
    'Rule 14(b)',
    'Companies may ask the broker who their shareholders are, in order to write to them. You allow the broker to pass on your name, your address and the number of your shares, and can object at any time.',
  ],
];

/** The agreements that users accept when they open an account. */
export const usStocksTerms = createRouter()
  .get('/stocks/support/login', (context) =>
    context.html(
      topicsPage({
        partner: `${PARTNER} support`,
        title: 'Terms and disclaimers',
        lead: 'You can read these without signing in.',
        topics: PLATFORM_TERMS,
      }),
    ),
  )
  .get('/stocks-broker/disclosures/', (context) =>
    context.html(
      topicsPage({
        partner: BROKER,
        title: 'Disclosures',
        lead: 'For individual accounts of customers in India.',
        topics: BROKER_TERMS,
      }),
    ),
  );
