/*
 * Posts a home that is for sale as an offer to rent and turns the outcome into actions. The action
 * carries the answers as `body`; the request adds the profile from the state and the source and
 * platform in the address. An answer with content calls `onSuccess`, then shows a toast and has
 * the listings fetched anew.
 */
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { phoneOS } from '@tavreno/common/platform/platform';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { leadUrls } from '../../leads/leadUrls';
import { fetchDashboardProperties } from '../../listings/listingActions';
import { hideLoader, showLoader, syncListings } from '../../shared/generalActions';
import { loginHeader } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { UserSelectors } from '../../shared/UserSelectors';
import { uploadPropertyConstants } from '../state/uploadPropertyConstants';
import { postPropertyForRentUntilSell } from './rentUntilSellActions';

const { PROPERTY_POSTED_SUCCESS, SOMETHING_WENT_WRONG } = uploadPropertyConstants;

export const rentUntilSellEpic = sellerRequest({
  on: postPropertyForRentUntilSell,
  overlap: 'first',
  begin: () => showLoader(),
  // `profile_uuid` comes after the fields of `body`, so the one in the state replaces any that the
  // answers bring along.
  request: ({ payload: { body } }, state, { ajax }) =>
    ajax.post(
      leadUrls.postPropertyRentUntilSell() +
        queryOf({ source_name: SELLER_CONSTANTS.SOURCE_NAME, platform: `app-${phoneOS()}` }),
      { ...body, profile_uuid: UserSelectors.getProfileUuid(state) },
      loginHeader(state),
    ),
  done: (answer, { payload }) => {
    // An empty answer ends here: `onSuccess` isn't called and the listings stay as they are.
    if (isEmpty(answer)) return undefined;
    payload.onSuccess?.();
    // It is among their listings from now on.
    return [showNewToast(PROPERTY_POSTED_SUCCESS), syncListings(), fetchDashboardProperties()];
  },
  failed: () => showNewToast(SOMETHING_WENT_WRONG),
  ended: () => hideLoader(),
});
