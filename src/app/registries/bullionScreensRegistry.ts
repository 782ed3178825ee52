/** Lazy loaders for the gold and silver screens, by name. */
export const bullionScreensRegistry = {
  BullionsScreen: async () =>
    (await import('@/screens/bullions/tab/BullionsScreen')).BullionsScreen,
  BullionPortfolioScreen: async () =>
    (await import('@/screens/bullions/portfolio/BullionPortfolioScreen')).BullionPortfolioScreen,
  BullionsInvestmentScreen: async () =>
    (await import('@/screens/bullions/invest/BullionsInvestmentScreen')).BullionsInvestmentScreen,
  BullionsRedemptionScreen: async () =>
    (await import('@/screens/bullions/redemption/BullionsRedemptionScreen'))
      .BullionsRedemptionScreen,
  BullionsSIPInvestmentScreen: async () =>
    (await import('@/screens/bullions/sip/BullionsSIPInvestmentScreen'))
      .BullionsSIPInvestmentScreen,
  BullionProductDetailsScreen: async () =>
    (await import('@/screens/bullions/sip/BullionProductDetailsScreen'))
      .BullionProductDetailsScreen,
  BullionsModifySIPInvestmentScreen: async () =>
    (await import('@/screens/bullions/sip/BullionsModifySIPInvestmentScreen'))
      .BullionsModifySIPInvestmentScreen,
  CashfreePaymentScreen: async () =>
    (await import('@/screens/bullions/sip/CashfreePaymentScreen')).CashfreePaymentScreen,
  TransactionsScreen: async () =>
    (await import('@/screens/bullions/transactions/TransactionsScreen')).TransactionsScreen,
};
