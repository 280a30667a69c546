import { deviceInfo } from '../../platform/deviceInfo';
import { phoneOS } from '../../platform/platform';
import bundleVersion from '../../bundleVersion.json';

export type Headers = Record<string, string>;

/** The version of the script bundle, as the build stamped it. */
export const getJsBundleVersion = (): string => bundleVersion.version;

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
