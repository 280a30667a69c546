import { createNonFatalReporter } from '@tavreno/common/frame/reports/nonFatalReports';

/** The seller app's problems that don't crash it, with the screen on which they happened. */
export const { reportNonFatalError, logNonFatalUIEvent, logNonFatalNetworkEvent } =
  createNonFatalReporter('SELLER');
