// Stand-ins for what only a phone has. Each test file gets them fresh.
import { jest } from '@jest/globals';

jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
jest.mock('react-native-device-info', () =>
  require('react-native-device-info/jest/react-native-device-info-mock'),
);
jest.mock('react-native-mmkv', () => ({
  createMMKV: () => {
    // Each call makes a map of its own, so two storages never see each other's keys, and one
    // created again starts empty.
    const values = new Map<string, string>();
    return {
      getString: (key: string) => values.get(key),
      set: (key: string, value: string) => values.set(key, value),
      remove: (key: string) => values.delete(key),
      clearAll: () => values.clear(),
    };
  },
}));
jest.mock('@dr.pogodin/react-native-fs', () => {
  // One map serves all the methods below: paths are plain keys, so no folder has to exist before a
  // write.
  const files = new Map<string, string>();
  return {
    DocumentDirectoryPath: '/documents',
    downloadFile: jest.fn(),
    exists: async (path: string) => files.has(path),
    unlink: async (path: string) => files.delete(path),
    writeFile: async (path: string, text: string) => files.set(path, text),
    moveFile: async (from: string, to: string) => files.set(to, files.get(from) ?? ''),
    // Only a path without an entry rejects. The check is against undefined, so a file that holds
    // an empty text is read as that text.
    readFile: async (path: string) => {
      const text = files.get(path);
      if (text === undefined) throw new Error('ENOENT');
      return text;
    },
  };
});
jest.mock('@preeternal/react-native-cookie-manager', () => ({ clearAllStores: jest.fn(async () => true) }));
jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
jest.mock('@sentry/react-native', () => ({
  init: jest.fn(),
  wrap: (Root: unknown) => Root,
  reactNavigationIntegration: () => ({ registerNavigationContainer: jest.fn() }),
  reactNativeTracingIntegration: jest.fn(),
  startInactiveSpan: () => ({ setAttribute: jest.fn(), setStatus: jest.fn(), end: jest.fn() }),
}));

/** A native module that takes every call: read `mock.calls` of the method that matters. */
const nativeModule = () =>
  new Proxy({} as Record<string, unknown>, {
    // `??=` keeps the mock made at the first read, so app and test share it and its calls add up.
    // A new mock for each read would show none.
    get: (methods, name: string) => (methods[name] ??= jest.fn()),
    // A method that is set replaces the mock, and later reads return it. In strict mode the
    // assignment throws unless this trap returns true.
    set: (methods, name: string, method) => {
      methods[name] = method;
      return true;
    },
  });

const { NativeModules } = require('react-native') as { NativeModules: Record<string, unknown> };
for (const name of ['NewBridgeModule', 'ErrorReporter', 'FirebaseModule', 'ToastModule'])
  NativeModules[name] = nativeModule();
