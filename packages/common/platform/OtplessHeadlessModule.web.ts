import { nativeModuleOr } from './nativeModuleOr';
import { WITHOUT_OTPLESS, type HeadlessModule } from './otplessTypes';

export const OtplessHeadlessModule = nativeModuleOr<HeadlessModule>('OtplessHeadlessModule', WITHOUT_OTPLESS);
