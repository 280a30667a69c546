import values from 'tavreno-build-config';

/**
 * What is fixed when a build is made: environment, hosts, keys and credentials.
 * The bundler puts the record of the chosen file in `config/` here; nothing of it is a literal of the code.
 */
export const buildConfig: Readonly<typeof values> = Object.freeze(values);

/** QA features: developer toggles and menus. Only the flag itself or the text "true" counts as on. */
export const isDevQAEnabled = (): boolean => {
  const flag: unknown = buildConfig.IS_DEV_QA_ENABLED;
  return flag === true || flag === 'true';
};

export const isProdEnv = (): boolean => buildConfig.ENV === 'production';
/** The stand-alone pay-rent app, built from the same code. */
export const isPocApp = (): boolean => buildConfig.IS_POC_APP;
export const isTavrenoMainApp = (): boolean => !isPocApp();
export const isInsuranceEnabled = (): boolean => isTavrenoMainApp();
export const getPocAESKey = (): string => buildConfig.AES_SYMETRIC_KEY;
export const getRcEncryptedFallbackKey = (): string => buildConfig.RC_ENCRYPTED_KEY_FALLBACK;
export const getCurrentAppVersion = (): string => buildConfig.VERSION_NAME;
export const getJuicySdkVersion = (): string => buildConfig.JUICY_SCORE_ID;
