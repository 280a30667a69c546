import type { ChoiceTable } from '../../choice';
import type { HostScreens } from './nativeModules';

/** What a stand-in may use of the phone that it is on. */
export interface SdkPhone {
  os: 'android' | 'ios';
  screens: HostScreens;
  /** What the person at the page decided. Empty for what usually happens. */
  choice(name: string): string;
}

/**
 * Stands in for an SDK or a native screen of the app. It is a file in `sdks`, found by being there:
 * `sdks/paymentSheet.ts` exports `paymentSheet: Sdk`.
 */
export interface Sdk {
  /** What a person at the page decides about it, each by a select of its own. */
  choices?: ChoiceTable;
  /** Its native modules by name. Methods of a module that the host has anyway join that module. */
  modules(phone: SdkPhone): Record<string, object | undefined>;
}
