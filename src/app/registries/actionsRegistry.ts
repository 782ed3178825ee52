export {
  clearBullionPaymentSession,
  resetBullionsState,
  resetPriceInput,
  setActivePlanId,
  setActivePortfolioTab,
  setActiveProductCode,
  setActiveSubscriptionId,
  setPaymentStatus,
} from '@/store/bullions/bullions';
export {
  getBullionKycStatus,
  getBullionProducts,
  getBuyPriceForBullionProduct,
  getSellPriceForBullionProduct,
} from '@/store/bullions/catalogue';
export { validateQuote, validateSellQuote } from '@/store/bullions/confirmation';
export {
  getActiveBullionSubscriptions,
  getBullionPortfolio,
  getBullionSubscriptionPlans,
  getTransactionsForBullionProduct,
  getTransactionsForBullionSubscription,
} from '@/store/bullions/holdings';
export { getPaymentIds } from '@/store/bullions/payoutAccounts';
export { getQuote, getSellQuote } from '@/store/bullions/quotes';
export { loginViaSso } from '@/store/bullions/signIn';
export {
  clearNotifications,
  handlePushNotification,
  hideNotification,
  loadNotificationsFromStorage,
  markAsRead,
  showNotification,
} from '@/store/pushNotifications';
export { fetchStocksList, fetchUserKyc } from '@/store/usStocks';
