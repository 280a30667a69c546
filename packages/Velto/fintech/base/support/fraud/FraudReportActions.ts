import { createAction } from '@reduxjs/toolkit';

export const FraudReportActionTypes = {
  SUBMIT_CREDIT_REPORT: 'SUBMIT_CREDIT_REPORT',
  SUBMIT_CREDIT_REPORT_SUCCESS: 'SUBMIT_CREDIT_REPORT_SUCCESS',
  SUBMIT_CREDIT_REPORT_FAILED: 'SUBMIT_CREDIT_REPORT_FAILED',
  CLEAR_CREDIT_REPORT: 'CLEAR_CREDIT_REPORT',
  SUBMIT_OTHER_REPORT: 'SUBMIT_OTHER_REPORT',
  SUBMIT_OTHER_REPORT_SUCCESS: 'SUBMIT_OTHER_REPORT_SUCCESS',
  SUBMIT_OTHER_REPORT_FAILED: 'SUBMIT_OTHER_REPORT_FAILED',
  CLEAR_OTHER_REPORT: 'CLEAR_OTHER_REPORT',
} as const;

const Types = FraudReportActionTypes;

/** What the form asks for, each as it was typed. */
export type FraudReport = Readonly<Record<string, string>>;

/** Somebody's card, or something else, was used against their will. */
export const FraudReportActions = {
  submitCreditReport: createAction<FraudReport>(Types.SUBMIT_CREDIT_REPORT),
  /** With the number under which we look into it. */
  submitCrditFraudSuccess: createAction<string>(Types.SUBMIT_CREDIT_REPORT_SUCCESS),
  submitCrditFraudFailed: createAction<unknown>(Types.SUBMIT_CREDIT_REPORT_FAILED),
  clearCrditFraud: createAction(Types.CLEAR_CREDIT_REPORT),

  submitOtherReport: createAction<FraudReport>(Types.SUBMIT_OTHER_REPORT),
  submitOtherFraudSuccess: createAction<unknown>(Types.SUBMIT_OTHER_REPORT_SUCCESS),
  submitOtherFraudFailed: createAction<unknown>(Types.SUBMIT_OTHER_REPORT_FAILED),
  clearOtherFraud: createAction(Types.CLEAR_OTHER_REPORT),
};
