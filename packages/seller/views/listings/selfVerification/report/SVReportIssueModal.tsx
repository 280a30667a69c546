import { useState } from 'react';
import { SVFeedbackSuccess } from './SVFeedbackSuccess';
import { SVReportIssueForm } from './SVReportIssueForm';

/** Takes the report of a problem, and thanks for it. It stands in the one bottom panel. */
export const SVReportIssueModal = ({ id, service }: { id: string; service: string }) => {
  const [isSent, setSent] = useState(false);
  if (isSent) return <SVFeedbackSuccess />;
  return <SVReportIssueForm id={id} onSuccess={() => setSent(true)} service={service} />;
};
