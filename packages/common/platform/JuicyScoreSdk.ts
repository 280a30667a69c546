import { nativeModule } from './nativeModule';

export interface JuicyScoreOptions {
  apiKey: string;
  scanPorts: boolean;
  collectGeoInfo: boolean;
  collectMacAddress: boolean;
  debug: boolean;
}

export interface JuicyScoreModule {
  create(options: JuicyScoreOptions): void;
  getToken(): Promise<string>;
}

/** Judges the device that pays. Only Android hosts bring it along. */
export const JuicyScoreSdk = {
  /** Under the token the back end finds what it has seen. Empty without the SDK. */
  scan: async (options: JuicyScoreOptions): Promise<string> => {
    const sdk = nativeModule<JuicyScoreModule>('JuicyScore');
    sdk?.create(options);
    return (await sdk?.getToken()) ?? '';
  },
};
