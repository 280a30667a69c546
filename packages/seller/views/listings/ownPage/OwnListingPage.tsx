/*
 * Puts together the page of a seller's own listing: photos, basic facts and perhaps a highlights
 * card on top, with details and enquiries in two tabs beneath. One `target` describes the listing
 * to the menu, the photos and the highlights check, and one `place` ties the enquiries to their
 * count. Pressing a photo sets `opened`, which brings up the full-screen viewer over the page.
 */
import { useState } from 'react';
import { getImageResolution } from '@tavreno/common/domain/listings/listingTexts';
import { getImageUrlWithSize } from '@tavreno/common/shared/utilities/imageLinks';
import { getProfileDetails } from '@tavreno/common/domain/accounts/UserSelectors';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { PictureViewer } from '@tavreno/common/ui/pictureViewer/PictureViewer';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { getAdProducts } from '../../packages/broker/adProducts';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { ListingTarget } from '../actions/ListingAction';
import { statusOf } from '../card/listingFacts';
import { getListingImages, inCardSize } from '../card/listingNames';
import { getPremiumSlot } from '../card/premiumSlot';
import { getColorOfStatus, getStatusToBeShown } from '../card/statusTexts';
import { AddHighlightsCard } from '../highlights/AddHighlightsCard';
import type { ListingRecord } from '../ListingRecord';
import { LargeCardPhotos } from '../sheets/LargeCardPhotos';
import { getBasicInfo } from './basicInfo';
import { ListingBasicInfoCard } from './ListingBasicInfoCard';
import { ListingDetailHeaderBar } from './ListingDetailHeaderBar';
import { ListingDetailScrollView } from './ListingDetailScrollView';
import { ListingEnquiries, useEnquiriesCount } from './ListingEnquiries';
import { OwnListingMenu, useOwnListingMenu } from './OwnListingMenu';
import type { OwnPhoto } from './ownPageActions';
import { PropertyDetailsTab } from './PropertyDetailsTab';

const { SCREEN_NAME_PROPERTY_DETAILS, PRIVATE_PHOTO, SERVICE_PG } = SELLER_CONSTANTS;
const PHOTO_HEIGHT = 200;

/** Until the photos themselves have come, those that the details name stand there. */
const photosOf = (listing: ListingRecord, images: readonly OwnPhoto[] | undefined): readonly OwnPhoto[] =>
  images ??
  getListingImages(listing).map(({ absolute_url: url, caption }) => ({ url, caption, isPrivate: false }));

/** Marked listings show their highlights, while the seller still has such marks. */
const useHasHighlights = ({ listing, service, isCommercial }: ListingTarget): boolean => {
  const details = useSellerSelector(getProfileDetails);
  const [marks, proMarks] = [details?.zireruzi_listings_cap, details?.certified_pro_listing_cap].map(
    numberOf,
  );
  // Neither commercial listings nor those of `SERVICE_PG` get highlights, whatever the seller's
  // caps are, and a listing without a premium slot has no mark to show.
  const premium = getPremiumSlot(listing);
  if (isCommercial || service === SERVICE_PG || !premium) return false;
  // A cap for pro marks is enough for any marked listing; the other cap counts only for marks that
  // aren't pro. With `marks` 5 and `proMarks` 0, a listing whose slot has `isTEPro` gets no card,
  // and another marked one does.
  return Boolean(proMarks) || (!premium.isTEPro && Boolean(marks));
};

interface OwnListingPageProps {
  listing: ListingRecord;
  service: string;
  /**
   * Undefined until they have come. An empty array counts as come, so `photosOf` doesn't fall back
   * on the photos in the details then.
   */
  images?: readonly OwnPhoto[];
  onPressReSync?: () => void;
}

export const OwnListingPage = ({ listing, service, images, onPressReSync }: OwnListingPageProps) => {
  // Anything but a plain true, a missing field included, makes the listing residential here.
  const isCommercial = listing.is_commercial === true;
  const target: ListingTarget = {
    listing,
    service,
    isCommercial,
    screen: SCREEN_NAME_PROPERTY_DETAILS,
    isCalledFromDetailPage: true,
  };
  // Used for the list and for the count alike: both derive their store key from it, so the number
  // on the tab belongs to the enquiries shown under it.
  const place = { id: listing.id, type: service, isCommercial };
  const actions = useOwnListingMenu(target);
  const adProducts = useSellerSelector(getAdProducts);
  const hasHighlights = useHasHighlights(target);
  const leadsCount = useEnquiriesCount(place);
  // Where the viewer starts. The first photo is 0, so being open is tested against undefined and
  // not by truthiness.
  const [opened, setOpened] = useState<number>();
  // The card and the viewer both map this same array in order, so a position in one means the same
  // photo in the other. They differ in captions: on the card a private photo bears `PRIVATE_PHOTO`
  // in place of its own, and an empty caption becomes null.
  const photos = photosOf(listing, images);
  // The status text and its colour are both worked out from this and `endsSoon`, so they change
  // together.
  const status = statusOf(listing);
  const endsSoon = Boolean(listing.expiring_soon);

  // The screen brings neither header nor scrolling of its own: `ListingDetailScrollView` does
  // both, and a scroller around it would compete with those inside.
  return (
    <Screen header={null} scroll={false} testID="ownListing">
      <ListingDetailScrollView
        details={<PropertyDetailsTab propertyData={listing} propertyType={service} />}
        header={
          <ListingDetailHeaderBar onPressReSync={onPressReSync}>
            {actions.length > 0 && <OwnListingMenu actions={actions} target={target} />}
          </ListingDetailHeaderBar>
        }
        leads={<ListingEnquiries asked={place} />}
        leadsCount={leadsCount}
        topHeaderContent={
          <>
            <LargeCardPhotos
              height={PHOTO_HEIGHT}
              isWide
              onPress={setOpened}
              pictures={photos.map(({ url, caption, isPrivate }) => ({
                src: inCardSize(url),
                caption: (isPrivate ? PRIVATE_PHOTO : caption) || null,
              }))}
              target={target}
            />
            <ListingBasicInfoCard
              info={getBasicInfo(listing, service)}
              status={[getStatusToBeShown(status, endsSoon), getColorOfStatus(status, endsSoon)]}
            />
            {hasHighlights && (
              <AddHighlightsCard
                adProducts={adProducts}
                id={listing.id}
                propertyData={listing}
                service={service}
              />
            )}
          </>
        }
      />
      <PictureViewer
        onClose={() => setOpened(undefined)}
        pictures={photos.map(({ url, caption }) => ({
          source: getImageUrlWithSize(url, getImageResolution()),
          caption,
        }))}
        start={opened}
        visible={opened !== undefined}
      />
    </Screen>
  );
};
