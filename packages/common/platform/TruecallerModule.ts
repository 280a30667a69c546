import { nativeModuleOr } from './nativeModuleOr';
import { isAndroid } from './platform';

/** Whose number it is, with a proof for the back end. */
export interface TrueProfile {
  phoneNumber: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  authCode: string;
  codeVerifier?: string;
  packageName?: string;
}

/** Without the module every answer is undefined. */
interface CallerIdModule {
  initializeClient(): void;
  /** Calls a number on a phone without the app. Rejects when the call doesn’t get through. */
  initiateNonTCVerification(phone: string): Promise<TrueProfile> | undefined;
  /** Asks the phone’s owner, who may refuse. */
  requestTrueProfile(): Promise<TrueProfile> | undefined;
  /** The app is there, and knows its owner. */
  isUsable(): Promise<boolean> | undefined;
  renderTruecaller(callback: () => void): void;
}

/** Tells who the phone's owner is, where the caller-ID app is there to ask. Without it the caller goes on at once. */
export const TruecallerModule = nativeModuleOr<CallerIdModule>(
  'TruecallerModule',
  { renderTruecaller: (callback) => callback() },
  { isExpected: isAndroid() },
);
