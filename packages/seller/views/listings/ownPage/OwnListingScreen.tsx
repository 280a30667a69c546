/*
 * Picks one of three views from what useOwnPage returns: the page once there is a listing, an
 * error screen when loading failed without one, and a loading screen until then. The same load
 * function serves as retry on the error screen and as re-sync on the page.
 */
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { DetailErrorScreen } from './DetailErrorScreen';
import { OwnListingPage } from './OwnListingPage';
import type { OwnPageRoutes } from './ownPageRoutes';
import { useOwnPage } from './useOwnPage';

const { YOUR_LISTING_PAGE } = SELLER_CONSTANTS;

/** One of the seller’s own listings. */
export const OwnListingScreen = ({
  route: {
    params: { id, type, isCommercial },
  },
}: {
  route: { params: OwnPageRoutes['propDetails'] };
}) => {
  const { listing, images, hasFailed, isGone, load } = useOwnPage({ id, type, isCommercial });
  // Tested before the failure: a failed load with a listing in hand keeps the page and only adds
  // the re-sync handler.
  if (listing)
    return (
      <OwnListingPage
        images={images}
        listing={listing}
        onPressReSync={hasFailed ? load : undefined}
        service={type}
      />
    );
  return hasFailed ? (
    <DetailErrorScreen handleError={load} isGone={isGone} title={YOUR_LISTING_PAGE} />
  ) : (
    <Screen loading title={YOUR_LISTING_PAGE} />
  );
};
