/*
 * Draws the picture part of a listing's card, with the status label on top. A listing with two or
 * more images gets a strip to swipe through, with dots below; any other gets a single picture
 * taken from its cover fields. Both ways end in the same square box, which shows the photo, an
 * empty space while the photo's turn hasn't come, or an icon when there is no address. The strip
 * keeps two numbers from the scroll position: which picture is in sight, and how far anybody has
 * scrolled.
 */
import ImageOff from 'lucide-react-native/icons/image-off';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Carousel } from '@tavreno/common/ui/lists/Carousel';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { getListingCardsCtasAction, LISTING_CTAS } from '../actions/getListingCardsCtasAction';
import { getListingImages, inCardSize } from '../card/listingNames';
import { getStatusLabel } from '../card/statusTexts';
import type { ListingRecord } from '../ListingRecord';
import { ListingImageDots } from './ListingImageDots';

const { ADD_PHOTOS, LISTING_TYPE_ACTIVE, LISTING_TYPE_UNDER_REVIEW, LISTING_TYPE_PENDING } = SELLER_CONSTANTS;
/**
 * The element type admits undefined so that includes accepts a listing without a status, which
 * then simply isn't in the list.
 */
const WITH_NEW_PHOTOS: readonly (string | undefined)[] = [
  LISTING_TYPE_ACTIVE,
  LISTING_TYPE_UNDER_REVIEW,
  LISTING_TYPE_PENDING,
];
/**
 * The box and the carousel's page share this width. If they differed, the pictures would no longer
 * line up with the pages.
 */
const WIDTH = scale(113);

interface ListingPictureProps {
  listing: ListingRecord;
  /** Empty when there is none. */
  url: string;
  /** Nobody has scrolled near it yet. */
  isWaiting?: boolean;
}

const ListingPicture = ({ listing, url, isWaiting = false }: ListingPictureProps) => {
  const { status, user_flats: flats, is_archived: isArchived } = listing;
  // The expiry flag is read from the first flat only, and an empty label leaves the badge out.
  const [label, backgroundColor] = getStatusLabel(status, flats?.[0]?.expiring_soon, isArchived);
  // An archived listing gets no link for adding photos, whatever its status. The link also needs
  // an empty url, so it never lies over a photo.
  const canAdd = !isArchived && WITH_NEW_PHOTOS.includes(status);
  return (
    <View style={styles.picture}>
      {url ? (
        !isWaiting && <KitImage cacheImage source={inCardSize(url)} style={styles.photo} />
      ) : (
        <>
          <ImageOff color={ROLES.light.quiet} size={28} strokeWidth={1.5} />
          {canAdd && (
            <PressArea
              hitSlop={10}
              onPress={getListingCardsCtasAction(LISTING_CTAS.ADD_PHOTOS, listing)}
              testID="addPhotos"
            >
              <RoleText kind="note" style={styles.add} tone="accent">
                {ADD_PHOTOS}
              </RoleText>
            </PressArea>
          )}
        </>
      )}
      {label !== '' && <BaseText look={[styles.status, { backgroundColor }]}>{label}</BaseText>}
    </View>
  );
};

/** One after the other. The next one is fetched when somebody scrolls towards it. */
const PictureStrip = ({ listing }: { listing: ListingRecord }) => {
  // The picture that the dots point at; it goes back and forth with the scrolling.
  const [index, setIndex] = useState(0);
  // The furthest place scrolled towards. It starts at 0, so at first only the first picture is
  // fetched.
  const [reached, setReached] = useState(0);
  // The place is part of the key because ids may repeat or be missing, and it is also what gets
  // compared with reached.
  const pictures = getListingImages(listing).map(({ image_id: id, absolute_url: url }, place) => ({
    key: `${place}_${id}`,
    url,
    place,
  }));
  return (
    <View>
      <Carousel
        data={pictures}
        onProgressChange={(_none, page) => {
          // Rounded to the nearest picture and kept within the strip, since pulling past an end
          // can give a page outside it. Of 4 pictures, page -0.6 gives 0 and page 3.6 gives 3.
          setIndex(Math.min(pictures.length - 1, Math.max(0, Math.round(page))));
          // Rounding up counts the next picture as reached as soon as the scroll leaves the
          // current one: page 1.2 gives 2, so places 0 to 2 are drawn and 3 still waits. The
          // maximum keeps pictures already reached in place when somebody scrolls back.
          setReached((furthest) => Math.max(furthest, Math.ceil(page)));
        }}
        renderItem={({ item: { url, place } }) => (
          <ListingPicture isWaiting={place > reached} listing={listing} url={url} />
        )}
        width={WIDTH}
      />
      <ListingImageDots index={index} total={pictures.length} />
    </View>
  );
};

/**
 * A commercial listing prefers its thumbnail and falls back on the cover when that is empty; a
 * home goes straight to the cover.
 */
const coverOf = ({
  is_commercial: isCommercial,
  thumb_image_url: thumb,
  cover_image_url: cover,
}: ListingRecord) => (isCommercial && textOf(thumb)) || textOf(cover);

/** What a listing looks like, and how it stands. */
export const ListingCardImages = ({ listing }: { listing: ListingRecord }) =>
  getListingImages(listing).length > 1 ? (
    <PictureStrip listing={listing} />
  ) : (
    <ListingPicture listing={listing} url={coverOf(listing)} />
  );

/**
 * The photo is laid out absolutely to fill the box, and the status comes after it in the tree, so
 * it is painted over the photo. The hidden overflow cuts both to the rounded corners.
 */
const styles = StyleSheet.create({
  picture: {
    width: WIDTH,
    height: WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 8,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: ROLES.light.inset,
  },
  photo: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  add: FONTS.getFontStyle('500'),
  status: {
    position: 'absolute',
    top: 6,
    left: 6,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    fontFamily: FONTS.appFontMedium,
    fontSize: 11,
    lineHeight: 14,
    color: COLORS.white,
  },
});
