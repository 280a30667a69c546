/*
 * Answers from the values that the page has set, with the same methods as on a phone.
 */
import { hostPage } from './hostPage';

/**
 * Looked up at each call, so importing this doesn't need the page's object yet.
 */
const device = () => hostPage().device;

export const deviceInfo = {
  uniqueId: async (): Promise<string> => device().uniqueId,
  bundleId: (): string => device().bundleId,
  version: (): string => device().version,
  buildNumber: (): string => device().buildNumber,
  // Version 2.5.0 with build number 41 reads as 2.5.0.41.
  readableVersion: (): string => `${device().version}.${device().buildNumber}`,
  brand: (): string => device().brand,
  freeDisk: async (): Promise<number> => device().freeDisk,
  usedMemory: async (): Promise<number> => device().usedMemory,
  totalMemory: async (): Promise<number> => device().totalMemory,
};
