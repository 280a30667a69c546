import { nativeModule } from '../nativeModule';

/** The page writes down every call of a native module. So it hands these over whole: no card may stand there. */
export const gatewaySdk = <Sdk extends object>(name: string): Sdk => {
  const host = nativeModule<{ connect(): Sdk }>(name);
  if (!host) throw new Error(`${name} not found`);
  return host.connect();
};
