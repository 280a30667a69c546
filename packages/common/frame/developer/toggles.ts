import { isDevQAEnabled } from '../../platform/buildConfig';
import { Storage } from '../../platform/storage';
import { CUSTOM_DOMAIN_URL } from '../../platform/testWebsite';

/** The rent-pay environments that a tester can choose. */
export const envs = { beta5: 'beta5', beta7: 'beta7', uat: 'uat', prod: 'prod' } as const;

// A release build reads every toggle as off, whatever an earlier test build stored.
const storedText = (key: string): string | undefined =>
  isDevQAEnabled() ? Storage.getItemSync(key) : undefined;

const flag = (key: string) => ({
  get: (): boolean => storedText(key) === 'true',
  set: (on?: unknown): Promise<void> => Storage.setItem(key, on ? 'true' : 'false'),
});

const veltoGamma = flag('IS_VELTO_GAMMA_SERVICE_ENABLED');
const advertVelto = flag('IS_ADVERT_VELTO_SERVICE_ENABLED');
const mainGamma = flag('IS_MAIN_GAMMA_SERVICE_ENABLED');
const supplyGamma = flag('IS_SUPPLY_GAMMA_SERVICE_ENABLED');
const ownerGamma = flag('IS_OWNER_GAMMA_SERVICE_ENABLED');
const npsGamma = flag('IS_NPS_GAMMA_SERVICE_ENABLED');
const networkLogger = flag('IS_RN_NETWORK_LOGGER_ENABLED');
const cashfreeSandbox = flag('IS_CASHFREE_SANDBOX');

export const getIsVeltoGammaServiceEnabled = veltoGamma.get;
export const setIsVeltoGammaServiceEnabled = veltoGamma.set;
export const getIsAdvertVeltoEnabled = advertVelto.get;
export const setIsAdvertVeltoEnabled = advertVelto.set;
export const getIsMainGammaServiceEnabled = mainGamma.get;
export const setIsMainGammaServiceEnabled = mainGamma.set;
export const getIsSupplyGammaServiceEnabled = supplyGamma.get;
export const setIsSupplyGammaServiceEnabled = supplyGamma.set;
export const getIsOwnerGammaServiceEnabled = ownerGamma.get;
export const setIsOwnerGammaServiceEnabled = ownerGamma.set;
export const getIsNpsGammaServiceEnabled = npsGamma.get;
export const setIsNpsGammaServiceEnabled = npsGamma.set;
export const getIsNetworkLoggerEnabled = networkLogger.get;
export const setNetworkLoggerEnabled = networkLogger.set;
export const getIsCashfreeSandboxEnabled = cashfreeSandbox.get;
export const setCashfreeSandbox = cashfreeSandbox.set;

const FENDLOW_SERVICE_NAME = 'FENDLOW_SERVICE_NAME';
export const setIsBetaServiceEnabled = (environment: string): Promise<void> =>
  Storage.setItem(FENDLOW_SERVICE_NAME, environment);
export const getFendlowServiceName = (): string | undefined =>
  isDevQAEnabled() ? storedText(FENDLOW_SERVICE_NAME) : envs.prod;

export const setCustomDomainUrlValue = (host: string): Promise<void> =>
  Storage.setItem(CUSTOM_DOMAIN_URL, host);
export const getCustomDomainUrlValue = (): string | undefined => storedText(CUSTOM_DOMAIN_URL);
