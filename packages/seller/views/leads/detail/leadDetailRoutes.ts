import type { LeadExtraData } from '../../listings/leadRow/leadFacts';

export interface LeadDetailRoutes {
  /** Somebody who asked about a seller’s homes of one service. A link brings only the first two. */
  LEAD_DETAIL: {
    service?: string;
    leadDemandUserId?: string;
    isBlocked?: boolean;
    email?: string;
    userDeleted?: boolean;
    extraData?: LeadExtraData;
  };
}
