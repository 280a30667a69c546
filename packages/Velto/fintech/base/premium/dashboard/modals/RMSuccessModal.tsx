/*
 * Confirms the change of manager by placing a fixed text, without a title, in `DoneContent`; going
 * on closes the sheet and passes no further step to `close`.
 */
import type { DashboardModalProps } from '../dashboardModals';
import { RM_ACTION_SUCCESS } from '../dashboardStrings';
import { DashboardSheet, type DashboardSheetContentProps } from '../kit/DashboardSheet';
import { DoneContent } from './DoneContent';

const Content = ({ close }: DashboardSheetContentProps<'RMSuccessModal'>) => (
  <DoneContent onContinue={() => close()} text={RM_ACTION_SUCCESS.NEW_RM_ASSIGNED_TXT} />
);

/** Another manager is on the way. */
export const RMSuccessModal = (props: DashboardModalProps) => (
  <DashboardSheet {...props} content={Content} id="RMSuccessModal" />
);
