const ES_MODULE_PACKAGES = [
  '(jest-)?react-native',
  '@react-native',
  'expo',
  '@expo',
  '@react-navigation',
  '@gorhom',
  '@shopify/flash-list',
  '@native-html',
  'stringify-entities',
  'character-entities',
  '@jsamr',
  'standard-navigation',
];

const project = (platform, testRegex, testPathIgnorePatterns = []) => ({
  displayName: platform,
  preset: `jest-expo/${platform}`,
  roots: ['<rootDir>/src', '<rootDir>/sandbox', '<rootDir>/scripts', '<rootDir>/native'],
  testMatch: undefined,
  testRegex,
  testPathIgnorePatterns,
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/test/settings.ts'],
  setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
  transformIgnorePatterns: [`node_modules/(?!${ES_MODULE_PACKAGES.join('|')})`],
  moduleNameMapper: {
    // The Node build talks real HTTP to the sandbox.
    '^axios$': '<rootDir>/node_modules/axios/dist/node/axios.cjs',
    // Jest does not transform the .mjs files that a phone build takes.
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
    // Their sources, as Metro takes them: in the CommonJS builds a worklet captures all of React Native.
    '^(@gorhom/bottom-sheet|react-native-zoom-toolkit)$': '<rootDir>/node_modules/$1/src',
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@sandbox/(.*)$': '<rootDir>/sandbox/$1',
    '^@test/(.*)$': '<rootDir>/test/$1',
  },
});

// x.test.ts runs as iOS, x.android.test.ts as Android, and x.phones.test.ts as both.
module.exports = {
  globalSetup: '<rootDir>/test/startSandboxes.js',
  globalTeardown: '<rootDir>/test/stopSandboxes.js',
  testTimeout: 20000,
  projects: [
    project('ios', '\\.test\\.tsx?$', ['\\.android\\.test\\.']),
    project('android', '\\.(android|phones)\\.test\\.tsx?$'),
  ],
};
