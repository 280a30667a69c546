import { nativeModule } from '../nativeModule';

/** The SDK of a payment gateway, which the host brings along. */
export const gatewaySdk = <Sdk extends object>(name: string): Sdk => {
  const sdk = nativeModule<Sdk>(name);
  if (!sdk) throw new Error(`${name} not found`);
  return sdk;
};
