import type { Person } from '../../sandbox/people';
import type { Actions } from './actions';

/** Where an order, a bid, a sale or an application really stands. */
export type Stage =
  /** Nothing has moved. */
  | 'open'
  /** Signed, and not paid. */
  | 'signed'
  /** Its host awaits a bank transfer. */
  | 'transfer'
  /** The transfer is there. */
  | 'transferred'
  /** The money has moved, or the bid or the application has been made. */
  | 'paid'
  /** What the user held is sold, and the money for it is outstanding. */
  | 'sold'
  | 'paid out'
  /** It has come to nothing: cancelled, refused or abandoned. */
  | 'ended';

export interface Order {
  id: string;
  stage: Stage;
  /** What messages call it, such as its amount, if they don't name its id. */
  names?: readonly string[];
}

/** A text, and the stages of an order at which it is true. */
export interface Claim {
  text: RegExp;
  stages: Stage[];
  /** It is about any of the user's orders, and not about the newest one. */
  isAboutAny?: boolean;
  /** It invites another order, so it must not even be seen for a moment before a checkout opens. */
  isInvitation?: true;
}

/** In what a product's hosts may differ from the sandbox, where nothing promises otherwise. */
export interface HostQuirks {
  /** The host's own lists of the records, or single ones, which may reach the app late. */
  records?(person: Person): object[];
  /** The requests that read them, by names for the log. `url` is tested with "GET /path". */
  late?: Record<string, { url: RegExp /** New records are there at once. */; hasNew?: true }>;
  /** Other words in the responses to `url`, by names for the log. */
  words?: Record<string, { url: RegExp; from: string; to: string }>;
  /** What is refused when it is repeated. */
  once?: RegExp;
  /** It may list an order as failed while the checkout offers another try. */
  hasRetry?: true;
  /** The payment may be approved in another app. */
  hasApproval?: true;
  /** What the user may do on another phone, by names for the log. */
  otherPhone?: Record<string, (person: Person) => void>;
}

export interface Product {
  /** Who buys it: the phone number of one of the sandbox's people. */
  phone: string;
  /** Opens its page: a link, or the way through the app from the home screen. */
  page: string | ((user: Actions) => Promise<void>);
  /** A text that is on its page, and on no other. */
  title: RegExp;
  /**
   * The requests that may fail, by names for the log. `url` is tested with "POST /path", `after` with
   * the buttons on the screen: one of them leads to the request. The one that places an order has
   * `isOrder`: it must not be repeated while the user doesn't know of the last one.
   */
  requests: Record<string, { url: RegExp; after: RegExp; isOrder?: true }>;
  /** What its host holds. `hasPaid` knows the payments that the gateway hasn't reported yet. */
  orders(person: Person, hasPaid: (gatewayOrderId: string) => boolean): Order[];
  quirks?: HostQuirks;

  /** The buttons of the page itself that have to do with an order. Those of sheets all do. */
  buttons: RegExp;
  /** The buttons of a partner's pages that lead to an order, if others lead away from it. */
  links?: RegExp;
  /** What may be typed into a field, by its label. */
  texts?: Record<string, readonly string[]>;
  /** The button with which the user says that the amount is being transferred. */
  transfer?: RegExp;

  /** Tells the user that money is under way, so that who pays again does so knowingly. */
  underWay: RegExp;
  /** Tells the user that the last order may exist, although no response has come. */
  mayExist: RegExp;
  /** Tells the user that what is sold is not paid out. */
  payoutFailed?: RegExp;
  /** A sheet with this text says how an order has ended, as an alert or a toast does. */
  popup?: RegExp;
  /** What the page says while the app goes on asking how a payment has ended. */
  isAsking?: RegExp;
  /**
   * What an alert or a toast may say. That a payment has failed says nothing of its order, which an earlier
   * checkout or a transfer may have paid.
   */
  messages: readonly Claim[];
  /** What the page may say. */
  notices: readonly Claim[];
  /** What the page says once a checkout of the newest order has come to nothing. */
  failed?: RegExp;
  /** What the page must say of the newest order an hour after it. */
  results: Partial<Record<Stage, RegExp>>;
  /** Begins the next purchase, as far as the first step that belongs to it alone. */
  buyAgain(user: Actions): Promise<void>;
}
