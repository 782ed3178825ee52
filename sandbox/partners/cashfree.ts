/** A minimal stand-in for the gateway's web SDK: it only opens the mandate page. */
export const cashfree = `(() => {
  const { src } = document.currentScript;
  const subscriptionsCheckout = async ({ subsSessionId, redirectTarget }) => {
    if (!subsSessionId) return { error: { message: 'subsSessionId is missing' } };
    open(new URL('../../mandates/' + encodeURIComponent(subsSessionId), src), redirectTarget);
    return { redirect: true };
  };
  window.Cashfree = () => ({ subscriptionsCheckout });
})();
`;
