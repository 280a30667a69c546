import { NativeModules } from 'react-native';

/** A native module of the host, or absent when this host has none of that name. */
export const nativeModule = <T extends object>(name: string): T | undefined =>
  (NativeModules as Record<string, T | undefined>)[name] ?? undefined;
