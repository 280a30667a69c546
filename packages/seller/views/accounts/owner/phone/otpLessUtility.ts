import { deliveryChannel, getDeliveryChannel } from '@tavreno/common/domain/accounts/deliveryChannel';
import { buildConfig } from '@tavreno/common/platform/buildConfig';
import { OtplessHeadlessModule } from '@tavreno/common/platform/OtplessHeadlessModule';
import type { HeadlessRequest, HeadlessResult } from '@tavreno/common/platform/otplessTypes';
import { isAndroid } from '@tavreno/common/platform/platform';
import { OPT_LESS_STATES } from '@tavreno/common/shared/strings/loginStrings';

type ClientCallback = (result: HeadlessResult | undefined, error?: { error: string }) => void;

interface StartOptions {
  /** The code didn’t come. */
  resendOtp?: boolean;
  /** A text message is sent again by the caller … */
  sendOtpAgain?: () => void;
  /** … who needn’t wait for OTPless then. */
  setOtpLoaderFalse?: () => void;
  /** A code is on its way. */
  otpLessInitiateAction?: (channel: string | undefined) => void;
  /** The code was wrong. */
  otpVerificationFaild?: () => void;
}

const READABLE = [200, 400];

/** A refusal to send a code comes under the name of a code that was sent. It names no way by which one went. */
const isRefusal = ({ statusCode, responseType, response }: HeadlessResult): boolean =>
  statusCode === 400 && responseType === OPT_LESS_STATES.INITIATE && !response?.deliveryChannel;

/** Lets OTPless prove a number, one at a time. It is heard only between a start and its last word. */
class OtpLessUtility {
  private readonly headlessModule = OtplessHeadlessModule;
  private clientCallback: ClientCallback | undefined;
  private deliveryChannel: string | undefined;
  private otpLessInitiateAction: StartOptions['otpLessInitiateAction'];
  private otpVerificationFaild: StartOptions['otpVerificationFaild'];

  constructor() {
    const { OTPLESS_APP_KEY } = buildConfig;
    if (!OTPLESS_APP_KEY) return;
    this.headlessModule.initHeadless(OTPLESS_APP_KEY);
    this.headlessModule.enableDebugLogging(__DEV__);
  }

  finalAction = (): void => this.headlessModule.clearListener();

  startHeadless = (
    request: HeadlessRequest,
    callback: ClientCallback,
    { resendOtp = false, ...options }: StartOptions = {},
  ): void => {
    if (resendOtp && this.deliveryChannel === deliveryChannel.SMS) {
      options.sendOtpAgain?.();
      options.setOtpLoaderFalse?.();
      return;
    }
    this.otpLessInitiateAction = options.otpLessInitiateAction;
    this.otpVerificationFaild = options.otpVerificationFaild;
    this.clientCallback = callback;
    this.headlessModule.clearListener();
    this.startReq(
      resendOtp ? { ...request, deliveryChannel: getDeliveryChannel(this.deliveryChannel) } : request,
    );
  };

  startReq = (request: HeadlessRequest): void => {
    this.headlessModule.setHeadlessCallback(this.onHeadlessResult);
    this.headlessModule.startHeadless(request);
  };

  onHeadlessResult = (result: HeadlessResult): void => {
    const { statusCode, responseType, response } = result;
    if (response?.deliveryChannel) this.deliveryChannel = response.deliveryChannel;
    if (!READABLE.includes(statusCode) || isRefusal(result)) return this.fail();
    switch (responseType) {
      case OPT_LESS_STATES.INITIATE:
        return this.otpLessInitiateAction?.(response?.deliveryChannel);
      case OPT_LESS_STATES.VERIFY:
        if (response?.verification === OPT_LESS_STATES.FAILED) this.otpVerificationFaild?.();
        return undefined;
      case OPT_LESS_STATES.OTP_AUTO_READ:
        if (isAndroid()) this.clientCallback?.(result);
        return undefined;
      case OPT_LESS_STATES.ONETAP:
        return this.end(result);
      default:
        // Nothing more comes: whoever waits would wait for ever.
        return this.fail();
    }
  };

  private fail(): void {
    this.end(undefined, { error: 'Something went wrong!' });
  }

  private end(...told: Parameters<ClientCallback>): void {
    const tell = this.clientCallback;
    this.clientCallback = undefined;
    this.finalAction();
    tell?.(...told);
  }
}

export const otpLessUtility = new OtpLessUtility();
