// Stand-ins for the native side of third-party libraries. Our own modules are never replaced.

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);

// The map is created when the factory runs, so entries last from one test to the next until the
// module registry is reset or they are deleted.
jest.mock('expo-secure-store', () => {
  const entries = new Map<string, string>();
  return {
    getItemAsync: jest.fn(async (key: string) => entries.get(key) ?? null),
    setItemAsync: jest.fn(async (key: string, value: string) => {
      // The limit counts UTF-8 bytes, not characters: 2048 plain letters pass, while 1025 letters
      // of two bytes each make 2050 and throw.
      if (Buffer.byteLength(value) > 2048) throw new Error('The value is too large for the keychain');
      entries.set(key, value);
    }),
    deleteItemAsync: jest.fn(async (key: string) => void entries.delete(key)),
  };
});
