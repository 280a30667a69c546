/*
 * Joins the upload and report epics into one flat list.
 */
import { svReportEpics } from './requests/reportEpics';
import { svUploadEpics } from './requests/uploadEpics';

export const selfVerificationEpics = [...svUploadEpics, ...svReportEpics];
