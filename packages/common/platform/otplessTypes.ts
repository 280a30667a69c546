/** Whose number is to be proved. With the code that came there, it is. */
export interface HeadlessRequest {
  phone: string;
  /** Without a plus. */
  countryCode: string;
  otp?: string;
  /** By which way a code goes. OTPless chooses, if not told. */
  deliveryChannel?: string;
}

/** What OTPless says on its way, and at its end. There may be several for one request. */
export interface HeadlessResult {
  statusCode: number;
  responseType: string;
  response?: {
    deliveryChannel?: string;
    verification?: string;
    /** Of a code that it has read. */
    otp?: string;
    /** The proof for our back end. */
    token?: string;
  } | null;
}

export interface HeadlessModule {
  initHeadless(appKey: string): void;
  enableDebugLogging(isOn: boolean): void;
  setHeadlessCallback(onResult: (result: HeadlessResult) => void): void;
  /** Throws when the host has no OTPless. */
  startHeadless(request: HeadlessRequest): void;
  clearListener(): void;
}

/** In place of what a host without OTPless lacks. */
export const WITHOUT_OTPLESS = {
  startHeadless: (): never => {
    throw new Error('OtplessHeadlessModule not found');
  },
};
