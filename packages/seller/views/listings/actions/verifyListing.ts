import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { hideModal } from '../../shared/modalBox';
import { NetInfoSelectors } from '../../shared/NetInfoSelectors';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { hasNoReposts, isPlot } from '../card/listingFacts';
import { openVerifyListingWebview } from '../card/listingWebPages';
import { getTEProSlotDetails } from '../card/premiumSlot';
import { getVerificationStatus, isVerificationRunning } from '../card/verificationTexts';
import type { ListingRecord } from '../ListingRecord';
import { onNavigateToNewFLow } from '../selfVerification/onNavigateToNewFLow';
import { getDCVerificationData } from '../verification/dcVerification';
import { requestDCVerification } from '../verification/verificationActions';
import type { ListingStore, ListingTarget } from './ListingAction';

const { SERVICE_PG, LISTING_TYPE_REJECTED } = SELLER_CONSTANTS;

/** What the functions that open a listing's web pages ask for. */
export const pageOfListing = (
  { listing, service, isCommercial, screen }: ListingTarget,
  { dispatch, getState }: ListingStore,
) => ({
  item: listing,
  service,
  isCommercial,
  sourceScreen: screen,
  isConnected: !NetInfoSelectors.isOffline(getState()),
  showInternetError: (message: string): void => void dispatch(showNewToast(message)),
});

const isVerifiedForNow = ({
  is_verified: isVerified,
  latest_self_verification_status: latest,
  expiring_soon: endsSoon,
  repost_count: reposts,
}: ListingRecord): boolean =>
  isVerified === true && latest !== LISTING_TYPE_REJECTED && (!endsSoon || reposts !== 0);

/** A verified listing can be verified once more before its first repost, and after it was refused. */
export const isVerifyButtonVisible = (listing: ListingRecord): boolean =>
  !listing.is_uc_property &&
  !isVerificationRunning(getVerificationStatus(listing.verification_status)) &&
  !isVerifiedForNow(listing);

/** Somebody can come to verify it, and hasn't been asked to. */
const canBeVisited = ({ getState }: ListingStore, { id }: ListingRecord): boolean => {
  const { dcVerificationInfo: info, dcVerificationHistory: history } = getDCVerificationData(getState());
  return info?.dc_cap_available === true && !history?.[id];
};

/** A PG, a plot and what is commercial are verified on the web site. */
export const isVerifiedInApp = ({ listing, service, isCommercial }: ListingTarget): boolean =>
  !isCommercial && service !== SERVICE_PG && !isPlot(listing.property_type_id);

/** The seller takes the photos. */
export const navigateToVerify = (target: ListingTarget, store: ListingStore): void => {
  const { listing, service } = target;
  const page = pageOfListing(target, store);
  if (!isVerifiedInApp(target)) return openVerifyListingWebview(page);
  const { id, isWebView } = listing;
  onNavigateToNewFLow(
    page.isConnected,
    { id, isWebView: isWebView === true },
    service,
    page.showInternetError,
  );
};

/** Somebody comes and takes them. */
export const initiateDCVerify = ({ listing, service }: ListingTarget, { dispatch }: ListingStore): void => {
  const isTavrenoExpertProProperty = getTEProSlotDetails(listing) !== undefined;
  dispatch(requestDCVerification({ service, listingId: listing.id, isTavrenoExpertProProperty }));
};

/** Begins a verification. Who has one behind them may ask for a visit instead. */
export const verifyNowHOF = (target: ListingTarget, store: ListingStore): void => {
  const { listing, service, isCommercial } = target;
  const hasChoice = isVerifiedInApp(target) && canBeVisited(store, listing) && !hasNoReposts(listing);
  hideModal({
    whenGone: () => {
      if (hasChoice)
        getSellerNavigator()?.navigate('LISTING_VERIFY_SHEET', { listing, service, isCommercial });
      else navigateToVerify(target, store);
    },
  });
};
