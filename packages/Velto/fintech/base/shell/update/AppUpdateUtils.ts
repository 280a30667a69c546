import { getCurrentAppVersion, isPocApp } from '@tavreno/common/platform/buildConfig';
import { deviceInfo } from '@tavreno/common/platform/deviceInfo';
import { isIos } from '@tavreno/common/platform/platform';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';

const appActivity = { forceUpdate: 'forceUpdate', maintenanceMode: 'maintenanceMode' } as const;

export type AppActivity = (typeof appActivity)[keyof typeof appActivity];

const numbersOf = (version: string): number[] => version.split('.').map((part) => Number(part) || 0);

/** Part by part, as numbers: 1.2 is smaller than 1.10. Nothing is smaller than, or as, no version at all. */
const isVersionSmaller = (a: string, b: string): boolean => {
  if (!a || !b) return false;
  const [own, other] = [numbersOf(a), numbersOf(b)];
  for (let place = 0; place < Math.max(own.length, other.length); place += 1) {
    const difference = (own[place] ?? 0) - (other[place] ?? 0);
    if (difference !== 0) return difference < 0;
  }
  return false;
};

/** Somebody may have written 15 for "15". */
const versionOf = (value: unknown): string => (typeof value === 'number' ? String(value) : textOf(value));

/** On iOS the build's number stands at its end. */
const runningVersion = (): string => (isIos() ? deviceInfo.readableVersion() : getCurrentAppVersion());

/** What the rules of this platform ask of the running app. An update goes before a maintenance. */
const updateOrMaintenance = (forceRule: unknown, maintenanceRule: unknown): AppActivity | undefined => {
  const force = fieldsOf(forceRule);
  const maintenance = fieldsOf(maintenanceRule);
  const running = runningVersion();
  const isBelow = ({ paymentsVersionLte }: Readonly<Record<string, unknown>>): boolean =>
    isVersionSmaller(running, versionOf(paymentsVersionLte));

  if ((isPocApp() ? force.pocAppUpdateFlag : force.paymentsUpdateFlag) && isBelow(force))
    return appActivity.forceUpdate;
  return maintenance.paymentsMaintenanceFlag && isBelow(maintenance)
    ? appActivity.maintenanceMode
    : undefined;
};

export const AppUpdateUtils = { appActivity, isVersionSmaller, updateOrMaintenance };
