const preset = require('jest-expo/jest-preset');

// babel-jest leaves the React Compiler out unless its caller says that it supports it.
const transform = Object.fromEntries(
  Object.entries(preset.transform).map(([files, use]) =>
    Array.isArray(use) && use[0] === 'babel-jest'
      ? [
          files,
          ['babel-jest', { ...use[1], caller: { ...use[1].caller, supportsReactCompiler: true } }],
        ]
      : [files, use],
  ),
);

module.exports = {
  preset: 'jest-expo',
  transform,
  setupFiles: ['./jest.setup.js'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/'],
  transformIgnorePatterns: [
    '/node_modules/(?!(react-native|@react-native|expo|@expo|@expo-google-fonts|@react-navigation|react-redux|@reduxjs|immer|redux|reselect|redux-thunk|redux-persist|standard-navigation))',
    '/node_modules/react-native-reanimated/plugin/',
  ],
};
