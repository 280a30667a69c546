/*
 * Lets an owner pick the listing the package is meant for, or says that there is none to pick. The
 * choice is dispatched as id and service and comes back from the store as a record, which marks
 * the chosen card. The notice for owners without a free listing reports once that it was seen.
 */
import { useEffect, useEffectEvent } from 'react';
import House from 'lucide-react-native/icons/house';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import type { ListingRecord } from '../../listings/ListingRecord';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { SelectableListingCard, type ListedHome } from '../../shared/widgets/SelectableListingCard';
import { HOME_OFFER_IMAGES } from '../home/HOME_OFFER_IMAGES';
import { planServiceOf } from '../shop/listingsForPlan';
import { FINDER_TEXTS } from './FINDER_TEXTS';
import { setSelectedListingData } from './finderActions';
import { getSelectedListingData } from './ownerRecommendations';
import { QuestionHeader } from './QuestionHeader';

const { LISTING_HEADING, LISTING_SUBHEADING, NO_LISTING_MSG, NO_LISTINGS_FOUND } = FINDER_TEXTS;
const { SERVICE_BUY, SERVICE_RENT } = SELLER_CONSTANTS;
const { LISTINGS_SELECTION } = EC;

/** For which listing the package shall be. */
export const ListingStep = ({ listings }: { listings: readonly ListingRecord[] }) => {
  const dispatch = useSellerDispatch();
  // Compared with the listings by identity below. The selector must therefore return the very
  // record that is in `listings`; an equal copy would leave every card unmarked.
  const picked = useSellerSelector(getSelectedListingData);
  return (
    <>
      <QuestionHeader Icon={House} heading={LISTING_HEADING} subHeading={LISTING_SUBHEADING} />
      {listings.map((listing) => {
        // Goes into the key as well, so that entries with the same id but another service stay
        // apart. For the card, whatever isn't 'RENT' counts as a sale.
        const service = planServiceOf(listing);
        return (
          <SelectableListingCard
            key={`${listing.id}_${service}`}
            borderRadius={12}
            containerStyles={{ marginHorizontal: 16 }}
            item={listing as ListedHome}
            onSelectPress={({ id }) => void dispatch(setSelectedListingData({ id, service }))}
            selectable
            selectedProperties={listing === picked ? [listing.id] : []}
            service={service === 'RENT' ? SERVICE_RENT : SERVICE_BUY}
          />
        );
      })}
    </>
  );
};

/** Whoever has no listing without a package posts one first. */
export const NoFreeListings = ({ originalSource }: { originalSource: string }) => {
  // An effect event reads the latest `originalSource` without making the effect depend on it.
  const tell = useEffectEvent(() =>
    trackEvent(LISTINGS_SELECTION, EA.SEEN, { screen: LISTINGS_SELECTION, original_source: originalSource }),
  );
  // No dependencies, so a changed source doesn't report the notice a second time.
  useEffect(() => tell(), []);
  return (
    <Notice
      picture={HOME_OFFER_IMAGES.findPlan}
      testID="noFreeListings"
      text={NO_LISTING_MSG}
      title={NO_LISTINGS_FOUND}
    />
  );
};
