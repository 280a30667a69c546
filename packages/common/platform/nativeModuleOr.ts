import { nativeModule } from './nativeModule';

const nothing = (): undefined => undefined;

/**
 * A native module of the host. A host that lacks it gets a line in the log, and its callers a stand-in whose methods do
 * nothing, save those that are given.
 */
export const nativeModuleOr = <T extends object>(
  name: string,
  methods: Partial<T> = {},
  { isExpected = true }: { isExpected?: boolean } = {},
): T => {
  const fromHost = nativeModule<T>(name);
  if (fromHost) return fromHost;
  if (isExpected) console.error(`${name} not found. Please check native packages linking.`);
  return new Proxy(methods, { get: (known, method) => Reflect.get(known, method) ?? nothing }) as T;
};
