/*
 * Logs a failure to show plans as non-fatal, with the landing page's message for that fault
 * wrapped as JSON.
 */
import { logNonFatalUIEvent } from '../../shared/nonFatalReports';
import { getNonFatalLogMessage, type TP_NON_FATAL_ERRORS } from '../requests/getParseProductsData';

export const reportPlanFault = (fault: keyof typeof TP_NON_FATAL_ERRORS): void =>
  logNonFatalUIEvent({
    errorMsg: JSON.stringify({ message: getNonFatalLogMessage('landing', fault) }),
    extras: { fileName: 'TPPlanProvider(TPTeleSalesPage)' },
  });
