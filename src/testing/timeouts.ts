// The library's entry point would load React Native into tests that render nothing.
import { configure } from '@testing-library/react-native/build/config';

// Screens load lazily, so with an empty cache Babel compiles them while a test is waiting.
jest.setTimeout(120_000);
configure({ asyncUtilTimeout: 30_000 });
