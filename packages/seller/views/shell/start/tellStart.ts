import type { SellerConfig } from '../../shared/sellerConfig';
import { updateAppOpenCount } from '../../shared/updateAppOpenCount';
import { AppOpenEventSender, setExperiments } from './appOpenEvents';

/** Of the remote configuration, what is switched on. */
const experimentsIn = ({ sentryErrorTracking: _isReporting, ...config }: SellerConfig) =>
  Object.fromEntries(Object.entries(config).filter(([, value]) => value === true));

/** Once the first screen stands. */
export const tellStart = (config: SellerConfig): void => {
  setExperiments(experimentsIn(config));
  AppOpenEventSender.shouldSendExperimentEvent = true;
  AppOpenEventSender.sendEvents();
  void updateAppOpenCount();
};
