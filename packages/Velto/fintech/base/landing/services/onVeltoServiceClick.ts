import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { Dispatch } from 'redux';
import { openInBrowser } from './openInBrowser';

export interface ServiceClickOptions {
  navigation?: Pick<NavigationProp<ParamListBase>, 'navigate'>;
  /** For services that start from a clean state. */
  dispatch?: Dispatch;
  fromProfile?: boolean;
  /** Where the click came from, for analytics. */
  source?: string;
}

/** How the lists of services report a press. A service may have another page for each platform. */
export type OnServicePress = (
  serviceId: number | string,
  url: string | undefined,
  source: string,
  platformUrl: string,
) => void;

/** The services with screens of their own, by their id in `veltoHooksConfig`. Each adds its row with its screens. */
export const SERVICE_OPENERS = new Map<number, (options: ServiceClickOptions) => void>();

/** Leads to a service: to its own screen, or to its web page outside the app. */
export const onVeltoServiceClick = (
  serviceId: number | string,
  url?: string,
  options: ServiceClickOptions = {},
): void => {
  const open = SERVICE_OPENERS.get(Number(serviceId));
  if (open) open(options);
  else if (url) openInBrowser(url);
};
