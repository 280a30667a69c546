import { DeviceEventEmitter } from 'react-native';
import { nativeModuleOr } from './nativeModuleOr';
import { WITHOUT_OTPLESS, type HeadlessModule, type HeadlessResult } from './otplessTypes';

const RESULT = 'OtplessHeadlessModule:result';

type NativeSdk = Omit<HeadlessModule, 'setHeadlessCallback' | 'clearListener'>;

const sdk = nativeModuleOr<NativeSdk>('OtplessHeadlessModule', WITHOUT_OTPLESS);
let listener: { remove(): void } | undefined;

/** Proves a phone number without a password: by one tap, or by a code. */
export const OtplessHeadlessModule: HeadlessModule = {
  initHeadless: (appKey) => sdk.initHeadless(appKey),
  enableDebugLogging: (isOn) => sdk.enableDebugLogging(isOn),
  setHeadlessCallback: (onResult) => {
    listener?.remove();
    listener = DeviceEventEmitter.addListener(RESULT, (result: HeadlessResult) => onResult(result));
  },
  startHeadless: (request) => sdk.startHeadless(request),
  clearListener: () => {
    listener?.remove();
    listener = undefined;
  },
};
