import { nativeModuleOr } from './nativeModuleOr';
import { isAndroid } from './platform';

type Call = (...args: unknown[]) => unknown;

interface CallerIdModule {
  initializeClient: Call;
  initiateNonTCVerification: Call;
  requestTrueProfile: Call;
  isUsable: Call;
  renderTruecaller(callback: () => void): void;
}

/** Tells who the phone's owner is, where the caller-ID app is there to ask. Without it the caller goes on at once. */
export const TruecallerModule = nativeModuleOr<CallerIdModule>(
  'TruecallerModule',
  { renderTruecaller: (callback) => callback() },
  { isExpected: isAndroid() },
);
