/*
 * Draws a listing's cover at a fixed width: the photo, or a house icon where there is none. The
 * props then decide about the text. A package that isn't free goes on a ribbon over the lower
 * edge, while labelOf picks a line beneath for a free plan. The two exclude each other, as the
 * ribbon needs isFreePlan to be false and labelOf then answers with nothing.
 */
import House from 'lucide-react-native/icons/house';
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { ListingRecord } from '../../listings/ListingRecord';
import { isListUnderReview } from '../../packages/listingPackage';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { renderCardText } from './renderCardText';

interface ListingCoverImageProps {
  listing?: Partial<ListingRecord>;
  /**
   * An empty name counts as no package: neither border nor ribbon is drawn.
   */
  packageName?: string;
  isFreePlan?: boolean;
  /** It isn’t live before one is bought. */
  ispkgRequired?: boolean;
}

/**
 * It gets the props as they came, so it sets its own default for the name.
 */
const labelOf = ({
  listing,
  packageName = '',
  isFreePlan,
  ispkgRequired,
}: ListingCoverImageProps): string => {
  if (!isFreePlan) return '';
  // This stands before the check of ispkgRequired, so a free listing under review says so even if
  // a package is still to be bought.
  if (isListUnderReview(listing)) return SELLER_CONSTANTS.LISTING_FILTER_UNDERREVIEW;
  return ispkgRequired ? '' : packageName;
};

/** A listing’s cover, with the package that it runs on. */
export const ListingCoverImage = (props: ListingCoverImageProps) => {
  const { listing = {}, packageName = '', isFreePlan = false, ispkgRequired = false } = props;
  // A string pattern replaces just the first “thumb”. An address without one stays as it is.
  const cover = textOf(listing.cover_image_url).replace('thumb', 'medium');
  // This alone brings the border. The ribbon also asks that ispkgRequired is false.
  const hasPaidTag = packageName !== '' && !isFreePlan;
  const label = labelOf(props);
  return (
    <View style={styles.place}>
      <View style={[styles.frame, hasPaidTag && styles.paid]} testID="coverFrame">
        {cover ? (
          <KitImage cacheImage resizeMode="cover" source={cover} style={styles.photo} testID="listingCover" />
        ) : (
          <House color={ROLES.light.quiet} size={28} strokeWidth={1.5} />
        )}
        {hasPaidTag && !ispkgRequired && (
          <View style={styles.ribbon}>{renderCardText(packageName, RIBBON)}</View>
        )}
      </View>
      {label !== '' && renderCardText(label, LABEL)}
    </View>
  );
};

const RIBBON = {
  fontSize: 11,
  lineHeight: 14,
  fontFamily: FONTS.appFontMedium,
  color: COLORS.white,
  textAlign: 'center',
} as const;
const LABEL = { fontSize: 12, color: ROLES.light.quiet, textAlign: 'center' } as const;

/**
 * The photo is taken out of the layout and the ribbon is drawn after it, so the ribbon lies on
 * top. The frame's hidden overflow cuts both to its rounded corners.
 */
const styles = StyleSheet.create({
  place: { width: 92, rowGap: 4 },
  frame: {
    height: 84,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: ROLES.light.inset,
  },
  paid: { borderWidth: 1.5, borderColor: ROLES.light.accent },
  photo: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  ribbon: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingHorizontal: 4,
    paddingVertical: 3,
    backgroundColor: ROLES.light.accent,
  },
});
