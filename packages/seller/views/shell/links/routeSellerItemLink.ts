/*
 * Matches links whose path has at least three steps: an enquiry, the form for a new listing, a
 * section of a listing's form, or the page of one listing. It only decides; the navigation waits
 * in the function it returns, and undefined leaves the link to the next group of rules.
 */
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { startTrace, TraceKeys } from '@tavreno/common/frame/analytics/traces';
import { getShowNewListingsScreen } from '../../shared/remoteSwitches';
import { openFront } from '../../shared/resets';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { uploadListing } from '../../shared/uploadListing';
import { openEditListingWebView, openOverTab } from './linkPages';
import { firstPair, type Opening, type SellerLink } from './SellerLink';

const { MY_LISTINGS, LEAD_DETAIL, STATUS, NEW, BASIC_LC, DEEPLINK } = SELLER_CONSTANTS;

const EDIT_LISTING_SECTIONS: readonly string[] = ['photos', 'property-details', 'verify'];

/**
 * The user type is the one known when the link was matched, while the switch for the new screens
 * is read when the opening runs. Brokers with the switch on get the modal and everyone else
 * propDetails; both take the same id and type, under different names.
 */
const openListing =
  (id: number, type: string, userType: string | undefined) =>
  (_dispatch: unknown, getState: () => SellerState): void => {
    startTrace(TraceKeys.LISTING_DETAIL);
    const tab = { screen: 'listingsTab', params: { dataFetched: true } } as const;
    if (isBroker(userType) && getShowNewListingsScreen(getState()))
      openOverTab(tab, 'LISTING_DETAILS_MODAL', { propertyId: id, service: type, fromDeeplink: true });
    else openOverTab(tab, 'propDetails', { id, type });
  };

/** A link about one listing, or one enquiry. */
export const routeSellerItemLink = ({ splitURL, params, userType }: SellerLink): Opening => {
  const [step, id, section] = splitURL;
  // A trailing slash can leave an empty last step: ['x', '12', ''] has no section and isn't
  // matched.
  if (!id || !section) return undefined;
  if (step === LEAD_DETAIL)
    return () =>
      openOverTab({ screen: 'leadsTab' }, 'LEAD_DETAIL', { service: section, leadDemandUserId: id });
  if (step !== MY_LISTINGS) return undefined;
  if (id === NEW && section === BASIC_LC)
    return () => {
      // The form may open in the place of another page of the site, which would stay as it is.
      openFront();
      uploadListing({ source: DEEPLINK, cta: null });
    };
  if (EDIT_LISTING_SECTIONS.includes(section))
    return openEditListingWebView(`/${MY_LISTINGS}/${id}/${section}`);

  // Just the first pair counts: service=rent gives the type 'rent', while a=1&service=rent has the
  // key 'a' and isn't matched.
  const [key, type] = firstPair(params);
  // parseInt takes the leading digits, so '123-flat' gives 123. 'abc' gives NaN and '0' gives 0;
  // both are falsy, so neither opens a listing.
  const number = Number.parseInt(id, 10);
  return section === STATUS && key === 'service' && number ? openListing(number, type, userType) : undefined;
};
