import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { saveSuggestedLeadsRevamp, updateLeadsInitialTab, updateLeadsRevampState } from '../../leadActions';
import type { SuggestedLead } from '../../suggested/SuggestedLead';

interface AllLeadsChoice {
  /** The tab shows the list of all services, else one for each. */
  isInFront: boolean;
  sectorSelected: string;
  /** None of them: all that the sector has. */
  serviceSelected: readonly string[];
  bonusLeads: readonly SuggestedLead[];
}

/** Brings the list of all services to the front of the tab, or the lists of each. */
export const bringAllLeadsToFront = createAction<boolean>('BRING_ALL_LEADS_TO_FRONT');

/** Whose leads the list of all services shows. */
export const allLeadsChoice: Slice<AllLeadsChoice> = {
  reducer: createImmutableReducer<AllLeadsChoice>(
    {
      isInFront: false,
      sectorSelected: SELLER_CONSTANTS.RESIDENTIAL_LC,
      serviceSelected: [],
      bonusLeads: [],
    },
    (on) => {
      on(bringAllLeadsToFront, (state, isInFront) => ({ ...state, isInFront }));
      on(updateLeadsInitialTab, (state) => ({ ...state, isInFront: false }));
      on(updateLeadsRevampState, (state, { sectorSelected, serviceSelected }) => ({
        ...state,
        isInFront: true,
        sectorSelected,
        serviceSelected,
      }));
      on(saveSuggestedLeadsRevamp, (state, bonusLeads) => ({ ...state, bonusLeads }));
    },
  ),
  onSignOut: 'clear',
};
