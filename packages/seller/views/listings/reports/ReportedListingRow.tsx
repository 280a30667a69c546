/*
 * Draws a small header with photo, title, price and address, so that the seller sees which listing
 * the reports below it concern. It keeps no state and sends nothing: whatever it shows is worked
 * out from target on each render.
 */
import ImageOff from 'lucide-react-native/icons/image-off';
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { ListingTarget } from '../actions/ListingAction';
import { getListingCardAddress, getPrice, getTitle } from '../card/listingNames';

/** Of which listing a sheet speaks. */
export const ReportedListingRow = ({
  target: { listing, service, isCommercial },
}: {
  target: ListingTarget;
}) => {
  // An empty result picks the icon instead of the photo; both sit in the same 64 by 64 box, so the
  // texts don't shift.
  const cover = textOf(listing.cover_image_url);
  const price = getPrice(listing, service, { isCommercial });
  // Empty parts are filtered out before joining, so a listing without a price shows its title with
  // no comma trailing after it.
  return (
    <View style={styles.row}>
      <View style={styles.place}>
        {cover ? (
          <KitImage cacheImage source={cover} style={styles.photo} />
        ) : (
          <ImageOff color={ROLES.light.quiet} size={24} strokeWidth={1.5} />
        )}
      </View>
      <View style={styles.texts}>
        <RoleText numberOfLines={2} style={styles.title}>
          {[getTitle(listing, { isCommercial }), price].filter(Boolean).join(', ')}
        </RoleText>
        <RoleText kind="note" numberOfLines={2} tone="quiet">
          {getListingCardAddress(listing)}
        </RoleText>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  place: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: ROLES.light.inset,
  },
  photo: { width: '100%', height: '100%' },
  texts: { flex: 1, rowGap: 2 },
  title: { fontSize: 14 },
});
