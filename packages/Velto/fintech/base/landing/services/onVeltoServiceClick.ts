import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { Dispatch } from 'redux';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import type { VeltoService } from '../landingContent';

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

/** A press on a service of the list that analytics knows as `source`. */
export const pressService = (
  onPress: OnServicePress,
  { id, serviceUrl, orderConfigurations }: VeltoService,
  source: string,
): void => onPress(id, serviceUrl, source, orderConfigurations[0]?.platformSpecificServiceUrl ?? '');

/** By their id in `veltoHooksConfig`, the services with a screen in the suite, and how each is opened. */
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
