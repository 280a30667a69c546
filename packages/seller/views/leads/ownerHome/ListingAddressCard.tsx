/*
 * Draws one listing as a card of two lines, a title over a place. addressLinesOf builds both texts
 * and treats commercial listings differently from homes; the card only chooses between a notched
 * bubble for the selected listing and a plain box for the others.
 */
import { StyleSheet, View } from 'react-native';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { isCommercial, type ListingToChoose } from '../../listings/chosen/ownerListingChoice';
import { NotchedBubble } from './NotchedBubble';
import { ownerListingName } from './ownerCardFacts';

interface ListingAddressCardProps {
  listing: ListingToChoose;
  selectedCard?: boolean;
}

/** "2 BHK Apartment" over "Baner, Pune", or "Office in" over "High Street, Pune". */
export const addressLinesOf = (listing: ListingToChoose): readonly [title: string, place: string] => {
  const name = ownerListingName(listing);
  const city = textOf(listing.city_name);
  const locality = textOf(listing.locality_name);
  // Drops empty parts before joining, so a missing locality gives "Pune" and not ", Pune".
  const join = (...parts: readonly string[]): string => parts.filter(Boolean).join(', ');
  if (!isCommercial(listing)) return [name, join(locality, city)];
  // The address may be one value, a list or missing. Wrapping and flattening makes a list of all
  // three: "High Street" and ["High Street", "Floor 2"] both give "High Street", and a missing
  // address gives undefined.
  const [street] = [listing.address ?? []].flat();
  // "Office in Baner" already names the locality Baner and stays as it is, while "Office" becomes
  // "Office in". The check for an empty locality is needed because every string includes the empty
  // one. An empty name stays empty, so that no lone "in" is left.
  const tellsPlace = name === '' || (locality !== '' && name.includes(locality));
  // The street goes before the locality, which stands in only where there is no street.
  return [tellsPlace ? name : `${name} in`, join(wordOf(street) || locality, city)];
};

/** One of an owner’s listings, to choose from. */
export const ListingAddressCard = ({ listing, selectedCard = false }: ListingAddressCardProps) => {
  const [title, place] = addressLinesOf(listing);
  const texts = (
    <View style={styles.texts}>
      <BaseText look={[styles.text, styles.title, selectedCard && styles.selectedTitle]} numberOfLines={1}>
        {title}
      </BaseText>
      <BaseText look={[styles.text, selectedCard && styles.selectedPlace]} numberOfLines={1}>
        {place}
      </BaseText>
    </View>
  );
  return selectedCard ? <NotchedBubble>{texts}</NotchedBubble> : <View style={styles.box}>{texts}</View>;
};

const styles = StyleSheet.create({
  box: { width: scale(219), height: scale(45), borderWidth: 1, borderColor: VELTO_COLORS.brown },
  texts: { flex: 1, justifyContent: 'center', paddingHorizontal: 10 },
  text: { ...TEXT_STYLES.note, color: ROLES.light.quiet },
  title: { fontFamily: FONTS.appFontMedium },
  selectedTitle: { color: VELTO_COLORS.darkPurple },
  selectedPlace: { color: ROLES.light.accent },
});
