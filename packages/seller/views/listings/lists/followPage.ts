import { stopTrace, TraceKeys } from '@tavreno/common/frame/analytics/traces';
import type { PageRequest } from '@tavreno/common/frame/network/createPagedList';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { HttpError } from '@tavreno/common/platform/httpRequest';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { showErrorMessage } from '../../shared/generalActions';
import { TRIGGER_POINTS } from '../../shared/shouldShowRatingModal';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { getTotalListings } from '../counts/listingCounts';
import { fetchCommercialListingsCounts, fetchListingsCounts } from '../listingActions';
import { REVAMP_LIST } from '../listingKeys';
import { mayAskForReview } from '../mayAskForReview';
import { fetchDCVerificationHistory } from '../verification/verificationActions';
import type { AskedListings } from './AskedListings';
import type { ListingsPage } from './listingPages';
import { storeRevampMeta } from './listings';

type Asked = PageRequest<AskedListings>;

const stopFirstLoad = ({ page }: Asked): void => {
  if (page === 1) stopTrace(TraceKeys.SELLER_LISTINGS_TAB, { action: 'load' });
};

const countsAfter = ({ isCommercial, fromSync }: AskedListings): readonly FluxAction[] => {
  if (fromSync) return [];
  // Nobody waits for them: no loader lies over the list.
  return [isCommercial ? fetchCommercialListingsCounts() : fetchListingsCounts({ isLoaderVisible: false })];
};

/** Who has just posted a listing is in the mood to rate the app. */
const askForReview = ({ total = 0 }: ListingsPage, { filter }: Asked, state: SellerState): void => {
  const { service, isCommercial, fromSync = false } = filter;
  if (service === REVAMP_LIST || isCommercial) return;
  const known = { totalListingsCount: getTotalListings(state)[service] };
  if (mayAskForReview(fromSync, UserSelectors.getUserData(state), total, known))
    NewBridgeModule.processInAppReview?.(TRIGGER_POINTS.TRIGGER_10);
};

/** What else is kept, and asked, when a page of listings has come. */
export const followPage = (page: ListingsPage, asked: Asked, state: SellerState): readonly FluxAction[] => {
  const { ids, meta } = page;
  stopFirstLoad(asked);
  askForReview(page, asked, state);
  return [
    ...(meta ? [storeRevampMeta(meta)] : []),
    // Nobody comes to verify commercial listings.
    ...(ids.length && !asked.filter.isCommercial ? [fetchDCVerificationHistory({ properties: ids })] : []),
    ...countsAfter(asked.filter),
  ];
};

/** Tells what failed. An answer that the login isn't good any more ends it. */
export const followFailure = (err: HttpError, asked: Asked): FluxAction => {
  stopFirstLoad(asked);
  const { status, response } = err;
  return {
    type: showErrorMessage.type,
    payload: { err: { response }, status, logout: true },
    error: true,
  };
};
