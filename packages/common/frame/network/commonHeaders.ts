import { buildConfig } from '../../platform/buildConfig';
import { deviceInfo } from '../../platform/deviceInfo';
import { phoneOS } from '../../platform/platform';

export type Headers = Record<string, string>;

/** The version of the script bundle: each release has its own. */
export const getJsBundleVersion = (): string => buildConfig.BUNDLE_VERSION;

/** Sent with every call to our own services, by all bundles. The device's ids join when the device has told them. */
export const commonHeaders: Headers = {
  'Content-Type': 'application/json',
  'User-Agent': `RN/${phoneOS()}`,
  app_name: deviceInfo.bundleId(),
  app_version: deviceInfo.readableVersion(),
  js_bundle_version: getJsBundleVersion(),
};

export const addDeviceIdInCommonHeaders = (id: string): void => {
  commonHeaders.client_id = id;
};

export const addFingerPrintInCommonHeaders = (id: string, hash: string): void => {
  commonHeaders.finger_print_id = id;
  commonHeaders.finger_print_hash = hash;
};

export const addExperimentsInHeader = (value: string): void => {
  commonHeaders.experiments = value;
};
