import values from 'tavreno-build-config';
import { testWebsite } from './testWebsite';

/** Only the flag itself or the text "true" counts as on. */
const isTestBuild = (): boolean => {
  const flag: unknown = values.IS_DEV_QA_ENABLED;
  return flag === true || flag === 'true';
};

/**
 * What is fixed when a build is made: environment, hosts, keys and credentials.
 * The bundler puts the record of the chosen file in `config/` here; nothing of it is a literal of the code.
 */
export const buildConfig: Readonly<typeof values> = Object.freeze({
  ...values,
  // Fixed at the start like all the rest, but in a test build the testers may choose it.
  WEBSITE_ORIGIN: (isTestBuild() && testWebsite()) || values.WEBSITE_ORIGIN,
});

/** QA features: developer toggles and menus. */
export const isDevQAEnabled = isTestBuild;

export const isProdEnv = (): boolean => values.ENV === 'production';
/** The stand-alone pay-rent app, built from the same code. */
export const isPocApp = (): boolean => buildConfig.IS_POC_APP;
export const isTavrenoMainApp = (): boolean => !isPocApp();
export const isInsuranceEnabled = (): boolean => isTavrenoMainApp();
export const getPocAESKey = (): string => buildConfig.AES_SYMETRIC_KEY;
export const getRcEncryptedFallbackKey = (): string => buildConfig.RC_ENCRYPTED_KEY_FALLBACK;
export const getCurrentAppVersion = (): string => buildConfig.VERSION_NAME;
export const getJuicySdkVersion = (): string => buildConfig.JUICY_SCORE_ID;
