import type { Id, Open } from '../state/planTypes';
import type { RmReportFeedback } from './report/RM_REPORT_FEEDBACKS';

export interface ManagerRoutes {
  /** Asks a buyer whether this report shall go out. */
  TP_RM_ACTIVITY_REPORT_MODAL:
    | {
        readonly feedbackStatus?: RmReportFeedback;
        /** Of the plan that the report is about. */
        readonly orderId?: Id;
        /** Who wants to be called by the sales team. */
        readonly teleSalesPayload?: Open;
      }
    | undefined;
}
