/*
 * Shows a listing's pictures in its card, or a placeholder when there are none. Pictures come from
 * the caller or, by default, from the listing's own images in card size. The placeholder also
 * offers to add photos, if useListingActions supplies that action for the listing.
 */
import ImageOff from 'lucide-react-native/icons/image-off';
import { StyleSheet, View } from 'react-native';
import { CardPictures, type CardPicture } from '@tavreno/common/domain/listings/card/CardPictures';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingTarget } from '../actions/ListingAction';
import { useListingActions } from '../actions/useListingActions';
import { getListingImages, inCardSize } from '../card/listingNames';

interface LargeCardPhotosProps {
  target: ListingTarget;
  /** In place of those that the lists know. */
  pictures?: readonly CardPicture[];
  /**
   * Used for the placeholder too, so both take the same room.
   */
  height?: number;
  /** A photo was pressed. */
  onPress?: (index: number) => void;
  /** They reach the edges of the screen. */
  isWide?: boolean;
}

/**
 * The default applies only when pictures is undefined: an empty array from the caller leads to the
 * placeholder, even if the listing has images.
 */
export const LargeCardPhotos = ({
  target,
  pictures = getListingImages(target.listing).map(({ absolute_url: url, caption }) => ({
    src: inCardSize(url),
    caption,
  })),
  height = 176,
  onPress,
  isWide = false,
}: LargeCardPhotosProps) => {
  // Undefined when the action isn't offered; the placeholder then has just its icon.
  const [addPhotos] = useListingActions(target, ['addPhotos']);
  return (
    <View style={!isWide && styles.photos}>
      {pictures.length ? (
        <CardPictures height={height} onPress={onPress} pictures={pictures} />
      ) : (
        <View style={[styles.none, { height }]}>
          <ImageOff color={ROLES.light.quiet} size={40} strokeWidth={1.5} />
          {addPhotos && (
            <PressArea hitSlop={12} onPress={addPhotos.run} testID="addFirstPhotos">
              <RoleText kind="button" tone="accent">
                {SELLER_CONSTANTS.PLUS_ADD_PHOTOS}
              </RoleText>
            </PressArea>
          )}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  photos: { borderRadius: 12, overflow: 'hidden' },
  none: {
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 12,
    backgroundColor: ROLES.light.inset,
  },
});
