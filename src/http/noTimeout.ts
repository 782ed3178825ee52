const DAY_MS = 24 * 60 * 60 * 1000;

/**
 * The option for requests that order, pay, report a payment, pay out or open an account: the server
 * carries on after we give up, and the result would be lost. A day rather than 0, because iOS
 * applies its own default of 60 seconds to a request that names no timeout. It also keeps a phone from sending the
 * request again by itself: see `createHttpClient` for iPhones, and `SingleRequestsModule` for Android, where a GET
 * is repeated all the same.
 */
export const NO_TIMEOUT = { timeout: DAY_MS } as const;
