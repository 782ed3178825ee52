import { CASHFREE_SDK_HOST } from '@/settings/vendors';
import { recordOf } from '@/utils/readers';

/** "<" is escaped, so that no text can end the script. */
const literal = (text: string) => JSON.stringify(text).replaceAll('<', '\\u003c');

/**
 * A page that hands over to the gateway's checkout. The script is part of it: one that the web view
 * injects would run again on every page that follows.
 */
export const mandatePage = (sessionId: string, partnerBase: string): string => `<!DOCTYPE html>
<html lang="en">
<head>
  <meta charset="UTF-8">
  <meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
  <title>Payment Checkout</title>
</head>
<body>
  <script>
    const post = (message) => {
      const text = JSON.stringify(message);
      if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
      else parent.postMessage(text, '*');
    };
    const sdk = document.createElement('script');
    sdk.src = ${literal(`${CASHFREE_SDK_HOST}js/v3/cashfree.js`)};
    sdk.onerror = () => post({ type: 'SDK_LOAD_ERROR' });
    sdk.onload = async () => {
      const gateway = Cashfree({ mode: ${literal(partnerBase.includes('uat') ? 'sandbox' : 'production')} });
      const { error, redirect, paymentDetails } = await gateway.subscriptionsCheckout({
        subsSessionId: ${literal(sessionId)},
        redirectTarget: '_self',
      });
      if (error) post({ type: 'PAYMENT_ERROR', error });
      if (redirect) post({ type: 'PAYMENT_REDIRECT' });
      if (paymentDetails) post({ type: 'PAYMENT_COMPLETE', details: paymentDetails });
    };
    document.head.appendChild(sdk);
  </script>
</body>
</html>`;

const APP_LINK = /^(upi|gpay|phonepe|paytmmp|bhim|tez|intent):\/\//;

/** Whether a payment app opens this link, rather than the web view. */
export const isAppLink = (url: string): boolean => APP_LINK.test(url);

/**
 * The status with which the gateway returns to the partner, in lower case. Undefined for any other
 * URL.
 */
export function paymentStatusOf(
  url: string,
  subscriptionId: string,
  partnerBase: string,
): string | undefined {
  const callback = `${partnerBase}v1/bullion/subscriptions/${subscriptionId}/payment-callback?payment_status=`;
  if (!url.startsWith(callback)) return undefined;
  return url.slice(callback.length).split('&')[0]?.toLowerCase();
}

interface PageMessage {
  type?: unknown;
  href?: unknown;
}

export function parseMessage(text: string): PageMessage {
  try {
    return recordOf(JSON.parse(text));
  } catch {
    return {};
  }
}
