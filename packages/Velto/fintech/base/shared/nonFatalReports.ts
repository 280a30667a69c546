import { createNonFatalReporter } from '@tavreno/common/frame/reports/nonFatalReports';
import { BundleInfo } from '@tavreno/common/frame/start/BundleInfo';
import { getNavigationRefV2 } from './navigationRefs';

/** The suite's problems that don't crash the app, with the screen on which they happened. */
export const { reportNonFatalError, logNonFatalUIEvent, logNonFatalNetworkEvent } = createNonFatalReporter(
  BundleInfo,
  getNavigationRefV2,
);
