/*
 * Lays out the tile for adding, the photos that have arrived and a loader for each one still on
 * its way. The photos come from the parent, but changes go through the store: adding dispatches
 * uploads and removing dispatches a shorter list, which the parent has to hand back as props. Only
 * the place of the photo whose room is being chosen is kept here, and it opens the tag picker. The
 * parent may take over the choice of cover and the way in which photos are asked for.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ImagePlus from 'lucide-react-native/icons/image-plus';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RingLoader } from '@tavreno/common/ui/loaders/RingLoader';
import { LinearGradientView } from '@tavreno/common/ui/surfaces/LinearGradientView';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { askForPhotos } from '../../shared/photos/askForPhotos';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { isPlot } from '../card/listingFacts';
import type { ListingRecord } from '../ListingRecord';
import {
  isPhoto,
  updateListingImageData,
  uploadListingImage,
  type PhotoEntry,
  type TaggedPhoto,
} from '../photos/listingPhotoActions';
import { ListingPhotoSelectors } from '../photos/listingPhotos';
import { getTagsList } from '../photos/photoTags';
import { PhotoTagPicker } from '../photos/PhotoTagPicker';

interface RepostImageGridProps {
  /** The tile that adds one comes first. */
  photos: readonly PhotoEntry[];
  /**
   * Read only for the tag picker: the property type and is_commercial settle which rooms it
   * offers.
   */
  listing: Partial<ListingRecord>;
  /** By default the first photo stands for the listing. Null: none of them does. */
  cover?: TaggedPhoto | null;
  /**
   * Without it the photos can't be pressed, though their remove and tag buttons still work.
   */
  onChooseCover?: (photo: TaggedPhoto) => void;
  /** For who asks in another way where the photos come from. */
  onAdd?: () => void;
  /** Under the first tile. */
  addLabel?: string;
}

/**
 * The limit for one visit to the picker, not for the listing: a second visit may bring ten more.
 * OwnerRepostModal asks with the same limit.
 */
export const MOST_AT_ONCE = 10;

/** The photos that a seller brings, each with the room that it shows. */
export const RepostImageGrid = ({
  photos,
  listing,
  cover,
  onChooseCover,
  onAdd,
  addLabel = SELLER_CONSTANTS.ADD_PHOTOS,
}: RepostImageGridProps) => {
  const dispatch = useSellerDispatch();
  // An index into photos, with undefined for a closed picker. Since 0 is a real place, test it
  // against undefined and not for truthiness.
  const [asked, setAsked] = useState<number>();
  // Used when no onAdd is given. The photos are dispatched one by one in the order picked, and an
  // empty pick dispatches nothing.
  const add = async (): Promise<void> => {
    for (const body of await askForPhotos(MOST_AT_ONCE)) dispatch(uploadListingImage({ body }));
  };
  // The place counts every entry of photos, also those that aren't drawn as photos. With [tile, A,
  // B], removing B passes 2 and sends [tile, A]; an index into the photos alone would take away A.
  const remove = (place: number): void =>
    void dispatch(updateListingImageData({ updatedData: photos.filter((_, index) => index !== place) }));
  // Read from the store and not from the props, so the loaders appear without the parent's help.
  // Their keys join uri and index, because the same photo picked twice would otherwise give two
  // equal keys.
  const arriving = useSellerSelector(ListingPhotoSelectors.getArrivingPhotos);
  // Undefined and null differ here: undefined marks the first photo, null marks none. The mark is
  // set by comparing objects, so a cover that is passed in must be the very entry from photos; a
  // copy with the same uri would show no mark.
  const shownCover = cover === undefined ? photos.find(isPhoto) : cover;
  // In each tile the area that chooses the cover fills the whole square, and the remove and tag
  // buttons come after it as siblings. They lie on top and take their own presses, so removing a
  // photo doesn't also choose it. The picker gets place 0 while it is hidden, merely because it
  // needs a number.
  return (
    <View style={styles.grid}>
      <PressArea
        accessibilityLabel={addLabel}
        onPress={onAdd ?? (() => void add())}
        style={[styles.tile, styles.add]}
        testID="addListingPhoto"
      >
        <ImagePlus color={ROLES.light.accent} size={28} />
        <RoleText kind="note" style={styles.pill} tone="accent">
          {addLabel}
        </RoleText>
      </PressArea>
      {photos.map(
        (photo, index) =>
          isPhoto(photo) && (
            <View key={photo.uri} style={styles.tile}>
              <PressArea
                accessibilityLabel={`Use as cover: ${photo.tag}`}
                activeOpacity={1}
                disabled={!onChooseCover}
                onPress={() => onChooseCover?.(photo)}
                style={StyleSheet.absoluteFill}
              >
                <KitImage source={photo.uri} style={styles.photo} />
                <LinearGradientView
                  colors={['transparent', 'rgba(0, 0, 0, 0.7)']}
                  locations={[0.35, 1]}
                  style={StyleSheet.absoluteFill}
                />
              </PressArea>
              {photo === shownCover && <BaseText look={styles.cover}>Cover</BaseText>}
              <PressArea
                accessibilityLabel="Remove photo"
                hitSlop={8}
                onPress={() => remove(index)}
                style={styles.remove}
              >
                <X color={COLORS.white} size={16} />
              </PressArea>
              <PressArea
                accessibilityHint="Choose another room"
                onPress={() => setAsked(index)}
                style={styles.tag}
                testID={`photoTag${index}`}
              >
                <BaseText look={styles.tagName} numberOfLines={1}>
                  {photo.tag}
                </BaseText>
                <ChevronDown color={ROLES.light.text} size={14} />
              </PressArea>
            </View>
          ),
      )}
      {arriving.map((uri, index) => (
        <View
          key={`${uri} ${index}`}
          accessibilityLabel="Photo on its way"
          style={[styles.tile, styles.arriving]}
        >
          <RingLoader />
        </View>
      ))}
      <PhotoTagPicker
        isOptionListVisible={asked !== undefined}
        isPlotProperty={isPlot(listing.property_type_id)}
        location={asked ?? 0}
        onClose={() => setAsked(undefined)}
        tagList={getTagsList(listing, listing.is_commercial)}
      />
    </View>
  );
};

/**
 * In a grid 350 wide the basis of 40% is 140. Two tiles and the gap need 292 and fit, a third
 * would need 444 and wraps; the two then grow to 169 each. The maximum of 180 keeps a lone last
 * tile from filling its row, and the aspect ratio keeps it square.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tile: {
    flexBasis: '40%',
    flexGrow: 1,
    maxWidth: 180,
    aspectRatio: 1,
    borderRadius: 8,
    overflow: 'hidden',
  },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: ROLES.light.accent,
  },
  arriving: { alignItems: 'center', justifyContent: 'center', backgroundColor: ROLES.light.inset },
  pill: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10, backgroundColor: ROLES.light.tint },
  photo: { width: '100%', height: '100%' },
  remove: {
    position: 'absolute',
    top: 6,
    right: 6,
    padding: 4,
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  cover: {
    position: 'absolute',
    top: 6,
    left: 6,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    fontFamily: FONTS.appFontMedium,
    fontSize: 10,
    color: COLORS.white,
    backgroundColor: ROLES.light.accent,
  },
  tag: {
    position: 'absolute',
    right: 8,
    bottom: 8,
    left: 8,
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
    borderRadius: 14,
    backgroundColor: ROLES.light.card,
  },
  tagName: { flexShrink: 1, fontFamily: FONTS.appFont, fontSize: 12, color: ROLES.light.text },
});
