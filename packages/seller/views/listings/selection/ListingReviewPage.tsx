/*
 * Steps through the listings from the route and handles the answer to each one. An answer can
 * remove the listing; then the page moves on, or after the last listing it closes. `index` is the
 * only state, and what is typed for a listing lives in `ReviewStep`.
 */
import { useState } from 'react';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC, EL } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { ReviewStep, type ReviewAnswer } from './ReviewStep';
import type { SelectionRoutes } from './selectionRoutes';
import { useReview } from './useReview';

/** Goes through listings that may be out of date, one at a time. */
export const ListingReviewPage = ({
  route: {
    params: { listings },
  },
}: {
  route: { params: SelectionRoutes['listingReview'] };
}) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const { remove } = useReview();
  const [index, setIndex] = useState(0);
  const listing = listings[index];
  // An empty list ends here, so the code below can count on a listing.
  if (!listing) return null;

  const answer = ({ kind, why }: ReviewAnswer): void => {
    const isSkipped = kind === 'skip';
    const isLast = index === listings.length - 1;
    const label = { listing_id: listing.id, service_type: listing.type };
    // Comes before the step forward and applies to the last listing too. A reason means removal;
    // without one, an answer that isn't a skip is reported as available.
    if (why) remove(listing, why);
    if (!isLast) {
      const actionType = why ? EL.DELETE : EL.AVAILABLE;
      trackEvent(EC.LISTING_REVIEW_PAGE, isSkipped ? EA.SKIPPED : EA.NEXT_PAGE, {
        ...label,
        ...(!isSkipped && { action_type: actionType }),
      });
      setIndex(index + 1);
      return;
    }
    // Reached only on the last listing, for example at index 2 of 3. Skipping it closes the page
    // without the toast.
    trackEvent(EC.LISTING_REVIEW_PAGE, isSkipped ? EA.SKIPPED : EA.SUBMIT, label);
    leaveScreen(navigation);
    if (!isSkipped) dispatch(showNewToast(SELLER_CONSTANTS.REVIEW_COMPLETED));
  };

  // What was chosen and typed for one listing goes with it.
  return (
    <ReviewStep
      key={index}
      listing={listing}
      onAnswer={answer}
      progress={`${index + 1} of ${listings.length}`}
    />
  );
};
