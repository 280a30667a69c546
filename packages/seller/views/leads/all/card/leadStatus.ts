import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { LEAD_STATUSES } from '../../LEAD_STATUSES';
import type { LeadStatusDetails } from '../../LeadRecord';

interface StatusColors {
  readonly statusBorderColor: string;
  readonly statusBgColor: string;
}

const UNTOUCHED: StatusColors = { statusBorderColor: COLORS.grey19, statusBgColor: COLORS.white3 };
const GOES_ON: StatusColors = { statusBorderColor: COLORS.purple2, statusBgColor: COLORS.purpleEA };

/** By the name of a main status. */
export const STATUS_TYPE_COLOR_MAPPING: Readonly<Record<string, StatusColors>> = {
  New: UNTOUCHED,
  Contacted: GOES_ON,
  Interested: GOES_ON,
  'Visit planned': GOES_ON,
  'Deal Success': { statusBorderColor: ROLES.light.success, statusBgColor: '#e3f5ea' },
  Rejected: { statusBorderColor: ROLES.light.danger, statusBgColor: COLORS.redBg },
};

export const statusColorsOf = (name: string): StatusColors => STATUS_TYPE_COLOR_MAPPING[name] ?? UNTOUCHED;

/** By `lead_demand_user_id`. */
export type StatusInfo = Readonly<Record<string, LeadStatusDetails>>;

const [NEW] = LEAD_STATUSES;

/** How far the seller has got with a lead, and what more they have told of it. */
export const getLeadStatus = (
  leadDemandUserId: string,
  statusInfo: StatusInfo,
): { parentTag: string; childTag: string } => {
  const id = statusInfo[leadDemandUserId]?.status_id;
  const status = LEAD_STATUSES.find((one) => one.id === id) ?? NEW;
  const parent = LEAD_STATUSES.find((one) => one.id === status?.parent_id);
  return { parentTag: (parent ?? status)?.name ?? '', childTag: parent ? (status?.name ?? '') : '' };
};

/** Nobody calls again whom they haven’t called yet, or with whom they are done. */
export const canBeCalledAgain = ({ status_id: id = 1 }: LeadStatusDetails = {}): boolean =>
  id >= 2 && id <= 4;
