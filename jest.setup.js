jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-pdf', () => ({ __esModule: true, default: 'Pdf' }));
jest.mock('@/platform/seal', () => ({
  canSeal: () => true,
  seal: async (text) => text,
  unseal: async (text) => text,
}));
jest.mock('@/platform/webData', () => ({
  clearCookies: async () => {},
  clearWebData: async () => {},
}));
// Tests press faster than people.
jest.mock('@/hooks/useIsReadable', () => ({ useIsReadable: () => true }));
jest.mock('react-native/Libraries/Modal/Modal', () => require('@/testing/FakeModal'));
// The preset's image loader takes a callback, but React Native expects a promise.
jest.mock('react-native/Libraries/Image/NativeImageLoaderIOS', () => ({
  __esModule: true,
  default: { getSize: async () => [320, 240] },
}));
// FlashList's own jestSetup.js replaces the list with an export that 2.0.2 lacks; this is its layout part.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const size = (width, height) => () => ({ x: 0, y: 0, width, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: size(400, 900),
    measureFirstChildLayout: size(400, 900),
    measureItemLayout: size(100, 100),
  };
});
