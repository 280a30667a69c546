/*
 * Turns a request to read a listing's leads into actions on the list kept for it. The page
 * defaults to 1 and is split off before the key is made.
 */
import { filter, mergeMap } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { openOrGoOn } from '../../shared/openOrGoOn';
import type { SellerState } from '../../shared/state/SellerState';
import { enquiriesKey, readPropertyLeads } from '../leadActions';
import { getEnquiries, listingEnquiriesActions, listingEnquiriesEpic } from './listingEnquiries';

const readEpic: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter(readPropertyLeads.match),
    mergeMap(({ payload: { page = 1, ...asked } }) => {
      const key = enquiriesKey(asked);
      const list = getEnquiries(state.value, asked);
      return openOrGoOn({
        key,
        page,
        list,
        asked,
        // The key already stands for the whole question, so pages of one enquiry go on in the same
        // list.
        questionOf: () => key,
        actions: listingEnquiriesActions,
      });
    }),
  );

export const listingEnquiriesEpics = [listingEnquiriesEpic, readEpic];
