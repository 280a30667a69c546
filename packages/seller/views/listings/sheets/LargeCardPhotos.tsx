import ImageOff from 'lucide-react-native/icons/image-off';
import { StyleSheet, View } from 'react-native';
import { CardPictures } from '@tavreno/common/domain/listings/card/CardPictures';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingTarget } from '../actions/ListingAction';
import { useListingActions } from '../actions/useListingActions';
import { getListingImages, inCardSize } from '../card/listingNames';

const HEIGHT = 176;

export const LargeCardPhotos = ({ target }: { target: ListingTarget }) => {
  const [addPhotos] = useListingActions(target, ['addPhotos']);
  const pictures = getListingImages(target.listing).map(({ absolute_url: url, caption }) => ({
    src: inCardSize(url),
    caption,
  }));
  return (
    <View style={styles.photos}>
      {pictures.length ? (
        <CardPictures height={HEIGHT} pictures={pictures} />
      ) : (
        <View style={styles.none}>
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
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 12,
    backgroundColor: ROLES.light.inset,
  },
});
