const preset = require('jest-expo/jest-preset');

function withOurPlugins([name, options]) {
  const caller = { ...options.caller, supportsReactCompiler: true }; // else it is left out
  return [name, { ...options, caller, plugins: [require.resolve('./src/testing/importInJest')] }];
}

const transform = Object.fromEntries(
  Object.entries(preset.transform).map(([files, use]) => [
    files,
    use[0] === 'babel-jest' ? withOurPlugins(use) : use,
  ]),
);

module.exports = {
  preset: 'jest-expo',
  transform,
  setupFiles: ['./jest.setup.js'],
  setupFilesAfterEnv: ['./src/testing/timeouts.ts', './src/testing/quiet.ts'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/'],
  transformIgnorePatterns: [
    '/node_modules/(?!(react-native|@react-native|expo|@expo|@expo-google-fonts|@react-navigation|react-redux|@reduxjs|immer|redux|reselect|redux-thunk|standard-navigation))',
    '/node_modules/react-native-reanimated/plugin/',
    // Plain JavaScript already, and so large that compiling it takes longer than any test.
    '/node_modules/react-native/Libraries/Renderer/implementations/',
  ],
};
