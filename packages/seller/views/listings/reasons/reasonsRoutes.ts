import type { StatusChange } from './StatusChange';
import type { ChangedStatus } from './statusWords';

export interface ReasonsRoutes {
  CHANGE_STATUS_REASON: StatusChange;
  /** Lies over the page on which the seller began the change. */
  LISTING_STATUS_CHANGED: { service: string; confirmationDialogStatus: ChangedStatus };
}
