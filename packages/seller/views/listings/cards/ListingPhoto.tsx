/*
 * Draws a listing’s cover in a rounded box, or an icon when there is none, and lays the
 * verification tag over the bottom edge. Both texts are read from the record on each render, and
 * no state is kept.
 */
import ImageOff from 'lucide-react-native/icons/image-off';
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { verificationTagOf } from '../card/verificationTexts';
import type { ListingRecord } from '../ListingRecord';

interface ListingPhotoProps {
  listing: ListingRecord;
  /** The card tells elsewhere how its verification goes. */
  hidesTag?: boolean;
}

/** The cover, as high as what stands beside it, with how far the listing is verified. */
export const ListingPhoto = ({ listing, hidesTag = false }: ListingPhotoProps) => {
  const cover = textOf(listing.cover_image_url);
  // A hidden tag becomes '', the same as an empty one, so a single check below keeps an empty dark
  // strip from being drawn.
  const tag = hidesTag ? '' : verificationTagOf(listing);
  return (
    <View style={styles.place}>
      {cover ? (
        <KitImage cacheImage source={cover} style={styles.photo} />
      ) : (
        <ImageOff color={ROLES.light.quiet} size={24} strokeWidth={1.5} />
      )}
      {tag !== '' && <BaseText look={styles.tag}>{tag}</BaseText>}
    </View>
  );
};

/**
 * photo and tag are positioned absolutely, so neither adds to the height of the box, and overflow
 * cuts both to its rounded corners. The tag comes after the image in the tree and so lies on top
 * of it.
 */
const styles = StyleSheet.create({
  place: {
    width: 96,
    minHeight: 88,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: ROLES.light.inset,
  },
  photo: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  tag: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingHorizontal: 4,
    paddingVertical: 3,
    textAlign: 'center',
    backgroundColor: COLORS.black70,
    fontFamily: FONTS.appFont,
    fontSize: 9,
    lineHeight: 11,
    color: COLORS.white,
  },
});
