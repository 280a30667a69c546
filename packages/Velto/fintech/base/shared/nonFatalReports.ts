import { createNonFatalReporter } from '@tavreno/common/frame/reports/nonFatalReports';

/** The suite's problems that don't crash the app, with the screen on which they happened. */
export const { reportNonFatalError, logNonFatalUIEvent, logNonFatalNetworkEvent } =
  createNonFatalReporter('VELTO');
