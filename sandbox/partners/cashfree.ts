/** The gateway's script for web pages, as far as the app needs it: it opens the page of a mandate. */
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
