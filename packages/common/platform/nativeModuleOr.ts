import { nativeModule } from './nativeModule';

/** A native module of the host. A host that lacks it gets a line in the log, and its callers the stand-in. */
export const nativeModuleOr = <T extends object>(
  name: string,
  standIn: T,
  { isExpected = true }: { isExpected?: boolean } = {},
): T => {
  const fromHost = nativeModule<T>(name);
  if (!fromHost && isExpected) console.error(`${name} not found. Please check native packages linking.`);
  return fromHost ?? standIn;
};
