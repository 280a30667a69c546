import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { defaultLeadsFilterOf } from '../../listings/filters/defaultFilters';
import type { SellerState } from '../../shared/state/SellerState';
import { updateLeadsFilters, updateLeadsPropertyCategoryTypeId } from '../leadActions';
import { LeadsSelector } from '../lists/LeadSelectors';

/** Leads about homes, or about commercial listings. The other sector shows all that there are. */
export const switchLeadsCategory =
  (propertyCategoryTypeId = '') =>
  (dispatch: Dispatch<SellerState>, getState: () => SellerState): void => {
    const isCommercial = propertyCategoryTypeId === PROPERTY_CATEGORY_TYPES.COMMERCIAL.id;
    // Pills also tell of a choice that somebody else has made.
    if (isCommercial === LeadsSelector.getIsCommercialLeads(getState())) return;
    dispatch(updateLeadsPropertyCategoryTypeId({ propertyCategoryTypeId }));
    // A record of its own: a list follows no filter that it knows.
    dispatch(updateLeadsFilters({ ...defaultLeadsFilterOf(LeadsSelector.getLeadsService(getState())) }));
  };
