/*
 * Collects the calls that bundles make to the host and sorts them into kinds. The list is a global
 * array changed in place, so a store with its length goes along to announce changes.
 */
import type { HostCall } from './contract';
import { createStore } from './store';

export const KINDS = ['Navigation', 'Analytics', 'Reports', 'Other'] as const;
export type Kind = (typeof KINDS)[number];

const KIND_OF_MODULE: Record<string, Kind> = {
  ErrorReporter: 'Reports',
  CrashLog: 'Reports',
  Script: 'Reports',
  FirebaseModule: 'Analytics',
  Navigation: 'Navigation',
};

const KIND_OF_METHOD: Record<string, Kind> = {
  sendNavigationEvent: 'Navigation',
  openMyTransaction: 'Navigation',
  openSettings: 'Navigation',
  openChannelSettings: 'Navigation',
  logAnalyticsEvent: 'Analytics',
  sendEventToBranchIO: 'Analytics',
  screenNameEvent: 'Analytics',
  fireLog: 'Reports',
};

/**
 * The method decides before the module: logAnalyticsEvent of CrashLog is Analytics, not Reports. A
 * call unknown to both tables is Other.
 */
export const kindOf = ({ module, method }: HostCall): Kind =>
  KIND_OF_METHOD[method] ?? KIND_OF_MODULE[module] ?? 'Other';

/** The list that tests read; the count tells the page that it changed. */
window.hostLog = [];
export const logLength = createStore(0);

/**
 * The push comes first, so whoever hears of the new length finds the call in the list.
 */
export const record = (call: HostCall): void => {
  window.hostLog.push(call);
  logLength.set(window.hostLog.length);
};

/**
 * Empties the same array, so references to it stay valid.
 */
export const clearLog = (): void => {
  window.hostLog.length = 0;
  logLength.set(0);
};
