import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { SERVICE_OPENERS } from '../../openers';
import type { ServiceClickOptions } from '../../shared/ServiceOpeners';
import type { VeltoService } from '../landingContent';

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
