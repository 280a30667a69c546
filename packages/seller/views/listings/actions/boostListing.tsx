/*
 * Decides whether a seller can boost a listing and where a press on boost leads. Some sellers are
 * first shown the verification panel, and the others go straight on to what they have bought. From
 * there the way leads to the page of packages or, if there is nothing to show on it, to a sheet
 * for the listing. The functions read the state when they are called and keep nothing themselves.
 */
import { getAdProducts } from '../../packages/broker/adProducts';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { showModal } from '../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { isAgriculturalLand, isIndependentFloor, isPlot, isPropertyBoosted } from '../card/listingFacts';
import { getVerificationStatus, isListingVerified } from '../card/verificationTexts';
import { ListingExtraSelectors } from '../extras/listingExtras';
import { availableProducts } from '../promotion/availableProducts';
import type { ListingStore, ListingTarget } from './ListingAction';
import { initiateDCVerify, navigateToVerify } from './verifyListing';
import { VerifyToBoostModal } from './VerifyToBoostModal';

const { SERVICE_BUY, SERVICE_PG } = SELLER_CONSTANTS;

/**
 * Something must be left over: 5 credits with 4 used will do, 5 with 5 used won't.
 */
const hasCredits = (state: SellerState): boolean =>
  ListingExtraSelectors.getTotalPromotionCredits(state) >
  ListingExtraSelectors.getUsedPromotionCredits(state);

/** The seller has bought something that lifts such a listing. */
export const canBoost = (state: SellerState, { service, isCommercial }: ListingTarget): boolean => {
  // For commercial listings the role alone decides, and neither products nor credits are looked
  // at.
  if (isCommercial) return UserSelectors.isTavrenoExpert(state);
  const { buy = {}, rent = {} } = getAdProducts(state);
  // PGs have no products of their own here and count with those for rent.
  const products = service === SERVICE_BUY ? buy : rent;
  return Object.keys(products).length > 0 || hasCredits(state);
};

/** What the seller has bought, and which of it the listing has. */
export const openAvailablePackages = ({ listing, ...place }: ListingTarget): void => {
  const { service, isCommercial, isCalledFromDetailPage } = place;
  // Without a navigator nothing happens, and no error is thrown.
  getSellerNavigator()?.navigate('AVAILABLE_PACKAGE', {
    flatId: listing.id,
    listing,
    service,
    isCommercial,
    isCalledFromDetailPage,
  });
};

/** Who has credits and nothing else spends them right where they are. */
const openProducts = (target: ListingTarget, { getState }: ListingStore): void => {
  const { listing, service, isCommercial } = target;
  const { marks, places } = availableProducts(getAdProducts(getState()), target);
  // One fitting product is enough for the page of packages, and so is a boost that the listing
  // already has. The sheet is left for listings with none of these.
  if (marks.length || places.length || isPropertyBoosted(listing)) return openAvailablePackages(target);
  getSellerNavigator()?.navigate('LISTING_CONTENT_SHEET', { listing, service, isCommercial });
};

/** Some sellers may only boost what is verified. There are listings that nobody can verify. */
const mustVerifyFirst = (state: SellerState, { listing, service, isCommercial }: ListingTarget): boolean => {
  const { property_type_id: type, is_uc_property: isBeingBuilt, verification_status: status } = listing;
  // All of these must hold, so a single exception lets the boost go on. Only a plain true in the
  // profile asks for verification, and a missing field doesn't. A plot that isn't verified
  // therefore passes, while an unverified flat for sale of such a seller is stopped.
  return (
    UserSelectors.getProfile(state).verify_required_before_boosting === true &&
    !isCommercial &&
    service !== SERVICE_PG &&
    !isBeingBuilt &&
    ![isPlot, isAgriculturalLand, isIndependentFloor].some((isOne) => isOne(type)) &&
    !isListingVerified(getVerificationStatus(status))
  );
};

export const boostListing = (target: ListingTarget, store: ListingStore): void => {
  // The state is read at the press, so a verification that has reached the store since the last
  // render counts.
  if (!mustVerifyFirst(store.getState(), target)) return openProducts(target, store);
  // Both callbacks carry the same target and store on to verification. This path doesn't open the
  // products.
  showModal({
    renderedComponent: () => (
      <VerifyToBoostModal
        requestDCVerification={() => initiateDCVerify(target, store)}
        verifyNow={() => navigateToVerify(target, store)}
      />
    ),
  });
};
