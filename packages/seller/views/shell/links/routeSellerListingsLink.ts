/*
 * Matches links of at least four steps under MY_LISTINGS. They lead either to a part of a
 * listing's edit form, opened as a web page, or to a list, for which the words of the path become
 * the filter that is dispatched to the listings tab. For anything else it gives undefined, so that
 * the next group can try.
 */
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { preSelectListingTab, updateListingsInitialTabRevamp } from '../../listings/listingActions';
import { getShowNewListingsScreen } from '../../shared/remoteSwitches';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { openEditListingWebView } from './linkPages';
import type { Opening, SellerLink } from './SellerLink';

const {
  EDIT,
  LISTING_FILTER_ACTIVE,
  LISTING_FILTER_DELETED,
  LISTING_FILTER_EXPIRED,
  LISTING_FILTER_REJECTED,
  MY_LISTINGS,
  RESIDENTIAL_LC,
  SERVICE_BUY,
  SERVICE_PG,
  SERVICE_RENT,
} = SELLER_CONSTANTS;

const EDIT_LISTING_SUBSECTIONS: readonly string[] = ['details', 'photos', 'basic'];

/** What the listings tab calls the states that links name. */
const LISTING_TYPES = new Map([
  ['active', LISTING_FILTER_ACTIVE],
  ['expired', LISTING_FILTER_EXPIRED],
  ['deleted', LISTING_FILTER_DELETED],
  ['rejected', LISTING_FILTER_REJECTED],
]);

/** A link about the listings of a service that are in one state, or to a part of a listing’s form. */
export const routeSellerListingsLink = ({ splitURL, userType }: SellerLink): Opening => {
  const [step, first, second, third] = splitURL;
  if (step !== MY_LISTINGS || !first || !second || !third) return undefined;
  // Checked before the lists, because the same step of the path holds a service there.
  if (second === EDIT && EDIT_LISTING_SUBSECTIONS.includes(third))
    return openEditListingWebView(`/${MY_LISTINGS}/${first}/${EDIT}/${third}`);

  const listingType = LISTING_TYPES.get(third);
  if (!listingType) return undefined;
  // Whatever isn't the residential word counts as commercial.
  const isCommercial = first.toLowerCase() !== RESIDENTIAL_LC;
  // SERVICE_PG is on offer for residential links only. A commercial link that asks for it finds it
  // missing from the list and falls back to SERVICE_BUY, as an unknown service does.
  const services: readonly string[] = [SERVICE_BUY, SERVICE_RENT, ...(isCommercial ? [] : [SERVICE_PG])];
  const asked = second.toLowerCase();
  const service = services.includes(asked) ? asked : SERVICE_BUY;
  return (dispatch: Dispatch<SellerState>, getState: () => SellerState) => {
    // Read when the thunk runs, so it goes by the switch of that moment. Both action creators take
    // the same payload, so a new field has to suit the two of them.
    const isNew = isBroker(userType) && getShowNewListingsScreen(getState());
    const select = isNew ? updateListingsInitialTabRevamp : preSelectListingTab;
    return dispatch(select({ service, listingType, isCommercial, resetTabAction: true }));
  };
};
