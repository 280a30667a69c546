import { deviceInfo } from '@tavreno/common/platform/deviceInfo';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { osRelease } from '@tavreno/common/platform/platform';
import { whenIdle } from '@tavreno/common/platform/whenIdle';

type DeviceTier = 'UNKNOWN' | 'LOW_END' | 'MID_END' | 'HIGH_END';

interface Readings {
  /** As the phone tells it, "7.1.2" say. */
  systemVersion: string;
  // In bytes.
  availableRam: number;
  freeDisk: number;
  usedMemory: number;
  totalMemory: number;
}

/** A phone is of the first tier for which one of its readings is too weak. */
const TIERS = [
  { tier: 'LOW_END', version: 7, ram: 1.5, disk: 5, spare: 1.5, memory: 3 },
  { tier: 'MID_END', version: 9, ram: 2, disk: 10, spare: 1.75, memory: 4 },
] as const;

const GIB = 1024 ** 3;

export const tierOf = (phone: Readings): DeviceTier => {
  const weak = TIERS.find(
    ({ version, ram, disk, spare, memory }) =>
      Number.parseFloat(phone.systemVersion) < version ||
      phone.availableRam < ram * GIB ||
      phone.freeDisk < disk * GIB ||
      spare * phone.usedMemory > phone.availableRam ||
      phone.totalMemory <= memory * GIB,
  );
  return weak?.tier ?? 'HIGH_END';
};

let tier: DeviceTier = 'UNKNOWN';

/** How strong the phone is, as far as it is known: heavy animations are for those that aren’t "LOW_END". */
export const getDeviceType = (): DeviceTier => tier;

const availableRam = (): Promise<number> =>
  new Promise((resolve) => {
    NewBridgeModule.getMemoryInfo(resolve);
  });

const read = async (): Promise<void> => {
  const readings = await Promise.all([
    availableRam(),
    deviceInfo.freeDisk(),
    deviceInfo.usedMemory(),
    deviceInfo.totalMemory(),
  ]);
  const [ram, freeDisk, usedMemory, totalMemory] = readings;
  // A phone that doesn't know one of them says zero, or less.
  if (readings.every((bytes) => bytes > 0))
    tier = tierOf({
      systemVersion: osRelease(),
      availableRam: ram,
      freeDisk,
      usedMemory,
      totalMemory,
    });
};

/** Finds out how strong the phone is. When it doesn’t say, what was known stays. */
export const setDeviceConfigType = (): void =>
  whenIdle(() => {
    read().catch(() => {});
  });
