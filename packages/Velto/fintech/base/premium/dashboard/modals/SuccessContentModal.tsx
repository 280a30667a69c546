/*
 * Shows a success message whose title and text come from `args`.
 */
import type { DashboardModalProps } from '../dashboardModals';
import { TOAST_MESSAGES } from '../dashboardStrings';
import { DashboardSheet, type DashboardSheetContentProps } from '../kit/DashboardSheet';
import { DoneContent } from './DoneContent';

/**
 * The feedback text stands in for an `undefined` text alone; an empty string passes through and
 * `DoneContent` then shows none.
 */
const Content = ({
  args: { title, text = TOAST_MESSAGES.FEEDBACK_SUCCESS },
  close,
}: DashboardSheetContentProps<'SuccessContentModal'>) => (
  <DoneContent onContinue={() => close()} text={text} title={title} />
);

/** Thanks the buyer. */
export const SuccessContentModal = (props: DashboardModalProps) => (
  <DashboardSheet {...props} content={Content} id="SuccessContentModal" />
);
