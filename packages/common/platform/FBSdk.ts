import { nativeModuleOr } from './nativeModuleOr';

interface AdNetworkModule {
  logEvent(name: string, params: object, value: number): void;
  logPurchase(amount: number, currency: string, params: object): void;
}

/** App events for the ad network. */
export const FBSdk = nativeModuleOr<AdNetworkModule>('FBSdk');
