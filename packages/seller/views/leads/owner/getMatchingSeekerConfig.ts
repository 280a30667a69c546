import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { COLORS, type ColorName } from '@tavreno/common/ui/theme/COLORS';
import { AbTestingSelectors } from '../../shared/remoteSwitches';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import type { LeadRecord } from '../LeadRecord';

const { CONTACTED_SIMMILIAR_PROP, LEAD_TYPE_CHURN, MATCHING_BUYERS, SERVICE_BUY } = SELLER_CONSTANTS;

/** The back end names colours as the palette does, or writes them out. Nothing for one that it doesn’t give. */
const colourOf = (value: unknown): string | undefined => {
  const name = textOf(value);
  return COLORS[name as ColorName] ?? (name.startsWith('#') ? name : undefined);
};

/** What is special about somebody who wants an owner’s home. Nothing, about most of them. */
export const getMatchingSeekerConfig = (state: SellerState, lead: LeadRecord, service = '') => {
  if (textOf(lead.lead_generator).toLowerCase() === LEAD_TYPE_CHURN)
    return { title: MATCHING_BUYERS(service !== SERVICE_BUY), info: CONTACTED_SIMMILIAR_PROP };
  const title = textOf(lead.lead_tag);
  if (!title || !AbTestingSelectors.getEnquiriesScoringExp(state)) return undefined;
  return {
    title,
    info: textOf(lead.lead_tag_info),
    color: colourOf(lead.lead_tag_color),
    backgroundColor: colourOf(lead.lead_tag_bg_color),
  };
};
