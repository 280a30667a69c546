/*
 * Passes each question on to the device-info library. What concerns the app and the brand is
 * answered at once, while the identifier, disk and memory figures come as promises.
 */
import DeviceInfo from 'react-native-device-info';

export const deviceInfo = {
  uniqueId: (): Promise<string> => DeviceInfo.getUniqueId(),
  bundleId: (): string => DeviceInfo.getBundleId(),
  version: (): string => DeviceInfo.getVersion(),
  buildNumber: (): string => DeviceInfo.getBuildNumber(),
  readableVersion: (): string => DeviceInfo.getReadableVersion(),
  brand: (): string => DeviceInfo.getBrand(),

  // In bytes.
  freeDisk: (): Promise<number> => DeviceInfo.getFreeDiskStorage(),
  usedMemory: (): Promise<number> => DeviceInfo.getUsedMemory(),
  totalMemory: (): Promise<number> => DeviceInfo.getTotalMemory(),
};
