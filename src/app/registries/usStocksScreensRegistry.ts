/** Lazy loaders for the screens of US stocks, by name. */
export const usStocksScreensRegistry = {
  USStocksScreen: async () => (await import('@/screens/usStocks/USStocksScreen')).USStocksScreen,
  AccountSetupScreen: async () =>
    (await import('@/screens/usStocks/setup/AccountSetupScreen')).AccountSetupScreen,
};
